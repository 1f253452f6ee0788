using static Torvane.PvPPlayerData;

namespace Torvane;

/// <summary>The ships of the other players of a match, which attack by themselves again and again, and what keeps their attacks off.</summary>
public partial class TrapManager
{
    const float Immune = 30, Ship1Soonest = 15, Ship1Latest = 60, SquadImmune = 60, SquadImmuneOfChampions = 30;
    const int Slots = 4, WithoutProtection = 200_001, ImmuneMod = 1;

    /// <summary>Seconds from one attack of a ship to the next, by its look and the ship.</summary>
    public static readonly float[] skin3Cooldown = [0, 60, 80, 80, 40, 100, 60, 90, 110, 110, 120, 120, 120, 120, 120], skin5Cooldown = [.. Enumerable.Repeat(70f, PvPPlayerData.Ships)],
        skin7Cooldown = [.. Enumerable.Repeat(30f, PvPPlayerData.Ships)];

    /// <summary>One for each player; the first is the player's own.</summary>
    public WKPvpTrapController[] pvpTrapCtrls = [];

    public double pvpAtkImmuneEndTime, pvpAttackImmuneAvailTime;
    public bool squadImmune, pvpGameStarted;

    double squadImmuneEnd;

    static double Clock => PvPPhotonEventHandler.NetworkTime;

    static PvPPlayerData Mine => PvPGameManager.localPlayerData;

    static bool IsFree => PvPGameFlowHandler.noAttackRestriction;

    /// <summary>Attacks on ships begin with a certain power.</summary>
    public static bool isNewbie => WKEncryptedData.GetInt("CombatPower") < WithoutProtection;

    public bool isPvpImmuneAvail => pvpAttackImmuneAvailTime <= Clock;

    /// <summary>An attack that comes now may be thrown back.</summary>
    public bool canQueueReflect => Clock < reflectEndTime || ItemManager.activeSupport && ItemManager.typeActiveSupport == 0;

    /// <summary>0 to 1; with 1 or anything above 0 no ship's attack comes through.</summary>
    public float pvpAttackImmuneProgress
    {
        get
        {
            if (IsFree || PlayerController.Instance is not { } gun || Player.Instance is not { } ship)
                return 0;
            if (gun.super && BattleGearManager.HasModByLevel(ship.barrierLevel, BattleGearType.BAR, ImmuneMod)
                || ship.hasCelestialSetBonus && Time.Now < ship.celestialBlessingEnd)
                return 1;
            return Math.Clamp((float)(pvpAtkImmuneEndTime - Clock) / Immune, 0, 1);
        }
    }

    /// <summary>Seconds until ship 1 may use its skill against another player: drawn by its owner, and known to all.</summary>
    public static float GetShip1Delay() => Rand.Range(Ship1Soonest, Ship1Latest);

    public static bool IsPvpSkin(int shipIndex, int skinIndex) => skinIndex is 5 or 7 || skinIndex == 3 && shipIndex > 0;

    public static bool IsPVPDroneSkill(int skin) => skin is 2 or 4 or 6;

    public void InitPvp()
    {
        if (pvpTrapCtrls.Length > 0)
            return;
        pvpTrapCtrls = [.. Enumerable.Range(0, Slots).Select(slot => new WKPvpTrapController { playerIndex = slot, traps = this })];
        pvpTrapCtrls[0].playerData = Mine;
        saveTimeDroneSkill = Time.Now;
        foreach (var slot in pvpTrapCtrls)
            Host.Add(new SceneObject($"PvpTrapController ({slot.playerIndex})") { slot });
    }

    public void UpdatePvpPlayer(int playerIndex, PvPPlayerData playerData)
    {
        if (playerIndex > 0 && playerIndex < pvpTrapCtrls.Length)
            pvpTrapCtrls[playerIndex].SetData(playerData);
    }

    public void ActivatePvpSkill(int playerIndex)
    {
        InitPvp();
        pvpTrapCtrls[playerIndex].ActivateSkill();
    }

    public void DeactivatePvpSkill(int player)
    {
        InitPvp();
        pvpTrapCtrls[player].StopQueuePvpSkill();
    }

    /// <summary>Its skill begins with the ship, and again with the next one. A frame later the others are told which ship it is, and so is this.</summary>
    public void OnPlayerChangeShip()
    {
        if (BattleMode.Current.SendsAttacks)
            After(0, () =>
            {
                if (Mine is { } mine && (mine.isPvpSkin || mine.expertSkillPvP is 3 or 5 or 7))
                    ActivatePvpSkill(0);
                else
                    DeactivatePvpSkill(0);
            });
    }

    /// <summary>The own ship attacks: here that is only seen.</summary>
    public static void PlayFxAttack()
    {
        const float Seen = 1.6f;
        if (Player.Instance is not { isDie: false } ship)
            return;
        AreaBlast.At(ship.Transform.Position, 0, Seen);
        SoundManager.instance.PlaySoundFx("Charge", 0.6f);
    }

    public void OnPvpRevive()
    {
        if (Mine is { isPvpSkin: true })
            pvpTrapCtrls[0].QueuePvpSkill(0);
    }

    // What keeps a ship's attack off

    public bool CheckImmunePvpAttack()
    {
        if (trapAngelHeart.BlockShipWing27() || trapCorruptAttack.activate && PvPGameFlowHandler.isChampionsLeague)
            return true;
        return CheckSquadImmune() || isNewbie || pvpAttackImmuneProgress > 0 || Rand.Value < ExtraChance;
    }

    /// <summary>A squad of pilots stops whatever comes, for a time that begins with the first attack.</summary>
    public bool CheckSquadImmune()
    {
        if (squadImmune && squadImmuneEnd == 0)
            squadImmuneEnd = Time.Now + (PvPGameFlowHandler.isChampionsLeague ? SquadImmuneOfChampions : SquadImmune);
        return squadImmune &= Time.Now < squadImmuneEnd;
    }

    /// <summary>Ship 10 in one of its looks.</summary>
    static float ExtraChance => PlayerController.Instance is { typeBull: Ship10 } gun && ItemManager.GetSpaceshipSkinIndex(10) == 5
        ? PlayerController.ship10skin5_atkBlock[Math.Min(gun.levelBull, PlayerController.ship10skin5_atkBlock.Length - 1)] * (IsFree ? 1.5f : 1) : 0;

    public void StartImmunePvpAtk()
    {
        if (IsFree || !isPvpImmuneAvail)
            return;
        PvPGameFlowHandler.Instance.PVPController.pvpAttackCount++;
        pvpAtkImmuneEndTime = Clock + Immune;
    }

    /// <summary>Some hits end the immunity, and keep the next one away for a while.</summary>
    public void BreakImmunePvpAttack()
    {
        if (!BattleMode.Current.SendsAttacks || !isPvpImmuneAvail)
            return;
        pvpAtkImmuneEndTime = Clock;
        pvpAttackImmuneAvailTime = Clock + PvpConfig.instance.immuneBreakDur;
        SoundManager.instance.PlaySoundFx("Shield Break");
        Mine?.AddCustomEvent(CustomEventId.OnImmuneBroken, "");
    }

    protected override void OnFrame()
    {
        if (GameManager.Instance is not PvPGameManager battle || Mine == null)
            return;
        if (!pvpGameStarted && battle.IsPVPGameStarted())
        {
            pvpGameStarted = true;
            foreach (var slot in pvpTrapCtrls.Take(battle.maxPlayer))
                slot.StartPvpGame();
        }
        (Mine.protectProgress, Mine.protectAvailTime) = ((int)MathF.Ceiling(pvpAttackImmuneProgress * 100), (float)pvpAttackImmuneAvailTime);
    }

    void StartMatch()
    {
        squadImmune = UIGameplay.Squad == PilotSquad.Space;
        InitPvp();
    }
}
