using Torvane.TZScript;
using static Torvane.PvPPlayerData;

namespace Torvane;

/// <summary>Times the skill of one player's ship by the clock of all. The own one only shows; an opponent's attacks this field.</summary>
public sealed class WKPvpTrapController : Component
{
    const float OfSquad = 0.7f, AskAgain = 0.1f;
    const int FirstMinute = 240;

    /// <summary>That ship 10 brings two presents in place of one, each time that it does so in a match without limits.</summary>
    static readonly float[] predLegDropChance = [1, 0.7f, 0.4f, 0.3f, 0.2f];

    public int playerIndex;
    public PvPPlayerData playerData;
    public TrapManager traps;
    public double skillTargetTime;
    public float skillDelay;

    /// <summary>Ship 1 waits for a time of its own before it begins.</summary>
    public bool ship1SkillDelayed;

    /// <summary>How often the ship has attacked.</summary>
    public int strikes;

    bool isStarted;
    int predLegDropIndex;

    static double Clock => PvPPhotonEventHandler.NetworkTime;

    static PvPGameManager Battle => PvPGameManager.pvpInstance;

    public bool isAlly => playerIndex == 0 || playerIndex == 1 && Battle.Mode.HasTeams;

    int Family => PvpAttack.FamilyOf(playerData.shipSkill, playerData.expertSkillPvP);

    /// <summary>The player's pilots are quicker than the others know.</summary>
    bool IsHurried => playerIndex == 0 && UIGameplay.Squad == PilotSquad.Sniper;

    public void StartPvpGame()
    {
        isStarted = true;
        if (playerData is { usingShip1PvpSkin: true })
            DelayShip1();
    }

    public void SetData(PvPPlayerData pData)
    {
        playerData = pData;
        if (pData is null or { isDefeat: true })
            StopQueuePvpSkill();
    }

    /// <summary>On some days each ship attacks once, when it comes.</summary>
    static bool IsOnceOnly => PvpMultiverseManager.IsRunning(PvpMultiverseModeType.Unlimited);

    /// <param name="customDelay">0 is the time that the ship needs.</param>
    public void QueuePvpSkill(float customDelay)
    {
        if (IsOnceOnly)
        {
            StopQueuePvpSkill();
            return;
        }
        skillDelay = customDelay > 0 ? customDelay : Family switch
        {
            3 => TrapManager.skin3Cooldown[playerData.ownedShip - 1],
            5 => TrapManager.skin5Cooldown[playerData.ownedShip - 1],
            7 => TrapManager.skin7Cooldown[playerData.ownedShip - 1],
            _ => 0,
        };
        if (IsHurried)
            skillDelay *= OfSquad;
        skillTargetTime = skillDelay > 0 ? Clock + skillDelay : 0;
    }

    public void StopQueuePvpSkill() => skillTargetTime = 0;

    /// <summary>Now, and again when the ship is ready for it.</summary>
    public void ActivateSkill()
    {
        skillTargetTime = 0;
        if (playerData is not { isDefeat: false } || Family == 0)
            return;
        if (playerData.usingShip1PvpSkin && !ship1SkillDelayed && !IsOnceOnly)
        {
            DelayShip1();
            return;
        }
        ship1SkillDelayed = true;
        if (!PvPGameManager.Allows(PvpAttackType.Ship))
        {
            QueuePvpSkill(0);
            return;
        }
        var attack = PvpAttack.OfShip(playerData.ownedShip, playerData.shipSkill, playerData.expertSkillPvP);
        if (attack != null)
            strikes++;
        if (!isAlly && attack != null)
            Battle.Announce(playerIndex, attack, () => Strike(playerData, attack, Family));
        if (playerIndex == 0)
            TrapManager.PlayFxAttack();
        if (isAlly && Family == 5)
            Help();
        QueuePvpSkill(0);
    }

    /// <summary>What ships do for themselves and for a mate.</summary>
    void Help()
    {
        const float Super = 5;
        switch (playerIndex, playerData.ownedShip)
        {
            case (0, 10):
                BringPresents();
                break;
            case (1, 9):
                traps.Trap<WKBuffPvpSuper>().Activate(Super);
                break;
            case (1, 10):
                Player.Instance?.ActivateShip10ShieldBuff(true);
                break;
        }
    }

    void BringPresents()
    {
        const float Height = 2, Apart = 0.5f;
        var isDouble = PvPGameFlowHandler.noAttackRestriction && Rand.Value < predLegDropChance[predLegDropIndex];
        foreach (var x in isDouble ? [-Apart, Apart] : new[] { 0f })
            Battle.DropBonus(BonusController.BULLET_ITEM_INDEX, new(x, Height), -1);
        Battle.PlayEIPopUpEffect(new(0, Height), ExpertItemId.Scavenger, 0.6f);
        predLegDropIndex = Math.Min(predLegDropIndex + 1, predLegDropChance.Length - 1);
    }

    protected override void OnFrame()
    {
        if (!isStarted)
            return;
        if (skillTargetTime > 0 && Clock >= skillTargetTime)
        {
            if (IsHurried)
                Player.Instance.SendPVPSkill();
            else
                ActivateSkill();
        }
        var isShown = skillTargetTime > 0 && playerData is not { ownedShip: 15, shipSkill: 3 };
        Battle.playerInGames.ElementAtOrDefault(playerIndex)?.playerUI.ShowSkill(isShown ? (float)(skillTargetTime - Clock) / skillDelay : 0);
    }

    void DelayShip1()
    {
        ship1SkillDelayed = playerData.pvpShip1SkillDelay > 0; // his game may not have told it yet
        QueuePvpSkill(ship1SkillDelayed ? playerData.pvpShip1SkillDelay : AskAgain);
    }

    /// <summary>The newest look comes through what keeps the others off, and leaves nobody immune.</summary>
    void Strike(PvPPlayerData attacker, PvpAttack attack, int family)
    {
        if (playerData is not { isDefeat: false }) // he has fallen since
            return;
        var isCyber = family == 7;
        if (isCyber && UIGameplay.Squad == PilotSquad.Space && Battle.timeController is { timebonus: >= FirstMinute } && !PvPGameFlowHandler.isChampionsLeague)
            return;
        var isBlocked = attacker.shipSkill != 7 && traps.CheckImmunePvpAttack() || traps.CheckTrapAvoid();
        Battle.OnReceiveAttack(isBlocked, PvPGameManager.AttackRecord(attacker.id, PvpAttackType.Ship,
            string.Join(CUSTOM_EVENT_SEP_2, attacker.ownedShip, attacker.shipSkill, attacker.evolveLevel, attacker.expertSkillPvP, attacker.shipSkinLevel)));
        PvPGameManager.localPlayerData.AddCustomEvent(isBlocked ? CustomEventId.OnBlockAttack : CustomEventId.OnAttacked,
            isBlocked ? "" : $"{(int)PvpAttackType.Ship}");
        if (isBlocked)
            return;
        attack.Strike(isCyber ? attacker.shipSkinLevel : attacker.evolveLevel);
        if (!isCyber)
            traps.StartImmunePvpAtk();
    }
}
