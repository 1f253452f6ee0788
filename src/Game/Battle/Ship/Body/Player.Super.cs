using Torvane.TZScript;
using Torvane.TZScript.Gameplay.Companion;

namespace Torvane;

/// <summary>The super power: it fires as strong as can be, shows the super wing, and the wing brings what is its own.</summary>
public partial class Player
{
    public const float SUPER_DURATION = 8, WEAKEN_RATE = 0.1f;

    const int LightestTap = 1;

    /// <summary>An attack was sent to the other players, and the next one has to wait.</summary>
    public bool PvPOldWingsBlock, PvPWingsBlock;

    public BaseCompanion fishSummer25;

    /// <summary>The battle's traps, made where there are none yet.</summary>
    static TrapManager Traps
    {
        get
        {
            TrapManager.InitInstance();
            return TrapManager.instance;
        }
    }

    static bool IsUnlimited => PvpMultiverseManager.IsRunning(PvpMultiverseModeType.Unlimited);

    /// <param name="isSendPVP">Attacks the other players of a match too.</param>
    /// <param name="startTime">Seconds that count as over already.</param>
    /// <param name="fixedDur">Above 0 it lasts so long, whatever else would lengthen it.</param>
    public void SuperPower(bool isSendPVP, float startTime, float fixedDur)
    {
        if (TrapManager.instance is { trapCorruptSuper.activate: true })
            return;
        CheckIndexSuperWing();
        var left = playerCtrl.super ? playerCtrl.timeSuperFinal - playerCtrl.timesuper : 0;
        playerCtrl.CheckTimeSuper(fixedDur);
        UIRewardAll.Vibrate(LightestTap);
        SoundManager.Instance.PlaySoundFx("Power Up");
        playerCtrl.super = true;
        playerCtrl.timesuper = Math.Min(startTime, playerCtrl.timeSuperFinal - left); // one that lasts longer already goes on
        playerCtrl.StopFadeSuper();
        if (PowerController.instanceExists)
            PowerController.Instance.UpdateText();
        ShowSuperWing(true, false);
        if (Ship == Ship10)
            SetLevelLaze10(true);
        UseWing(ItemManager.indexSuperWing);
        SoundManager.Instance.ingameSfxIntensity = SoundManager.isiMax;
        Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnSuper);
        if (BattleGearManager.HasModByLevel(barrierLevel, BattleGearType.BAR, 0))
        {
            UseEmpBlast(Gear.gears[BattleGearType.BAR].modFxStr[0]);
            EBull.DestroyAll();
        }
        AttackWithWings(isSendPVP);
        if (ItemManager.wingTryNow != 0 && Battle.timeController is { timebonus: > 0 })
            Traps.TryWing(ItemManager.wingTryNow);
        SendClover();
        Run(Cor1FrameAfterSuper());
    }

    /// <summary>A skill of the ship goes to the other players.</summary>
    public void ForceSendPVPSkill()
    {
        if (IsMatch && PvPGameManager.localPlayerData is { isPvpSkin: true })
            SendPVPSkill();
    }

    /// <summary>It strikes now, wherever the others have counted to.</summary>
    internal void SendPVPSkill()
    {
        var data = PvPGameManager.localPlayerData;
        data.forceSkill = true;
        PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, data);
        Run(ResetForceSendPVPSkill());
        Traps.ActivatePvpSkill(0);
    }

    /// <summary>What a wing does when the super power begins; the weapon has what it does at the end.</summary>
    void UseWing(int wing)
    {
        switch (wing)
        {
            case SuperWings.Hawk when goldenWingsEff is not { Active: true }:
                ActiveShieldHawkWing();
                break;
            case SuperWings.Golden:
                UIGameplay.instance?.ForceGoldenShip();
                break;
            case SuperWings.Aqua:
                Traps.trapCorruptAttack.Active();
                break;
            case SuperWings.Eggbit:
                StartGlitching();
                break;
            case SuperWings.EmberstarHawk:
                ShrinkBosses();
                break;
            case SuperWings.Tidal when Ship == Ship2 && IsEquippedCostume(2, ShipCostume.SUMMER25, true):
                CallFish();
                break;
        }
    }

    /// <summary>At the start of the super power, and when a boss comes while it lasts.</summary>
    public void ShrinkBosses() => WeakenBossSize(HasShip15Out() ? PvpConfig.instance.s15k3bsid : 0);

    /// <summary>Ship 15 in its third skin, with what it can have around it.</summary>
    bool HasShip15Out() => (IsMatch || ItemManager.isTryNow) && Ship == Ship15 && ItemManager.GetSpaceshipSkinIndex(15) == 3
        && Spaceship15.instance is { } ship && (ship.satelliteCount > 4 || ship.isShowingBlackhole);

    void CallFish()
    {
        if (fishSummer25 == null)
            fishSummer25 = Content.Load("Companion/FishSummer25")?.Make<BaseCompanion>(new Vector2(Rand.Range(-150, 150), Rand.Range(-300, 100)),
                parent: Transform.Parent);
    }

    void AttackWithWings(bool isSendPVP)
    {
        if (IsMatch && (isSendPVP || HasLuck()) && !PvPOldWingsBlock)
        {
            SuperWingPVPHandler.Instance.SendPVPSuperWingEvent();
            Block(static (ship, on) => ship.PvPOldWingsBlock = on);
        }
        if (!IsMatch)
        {
            if (ItemManager.indexSuperWing == SuperWings.Turkey && !ItemManager.isTryNowEvent)
                Traps.trapChickenRain.ActivateSupport(false);
            return;
        }
        if (!isSendPVP && !HasLuck() || PvPWingsBlock)
            return;
        var data = PvPGameManager.localPlayerData;
        data.isSuperWingPVP = true;
        Block(static (ship, on) => ship.PvPWingsBlock = on);
        switch (data.wingPvP)
        {
            case SuperWings.Turkey:
                var isAugmented = WKShipSkin.instance is { shipIndex: Ship12, skinIndex: 5, isAugmented: true };
                data.AddCustomEvent(PvPPlayerData.CustomEventId.OnTKWSuppActivate, isAugmented ? "1" : "0");
                break;
            case SuperWings.Christmas:
                Traps.trapChristmasGift.Active(false);
                break;
            case SuperWings.Viper:
                data.AddCustomEvent(PvPPlayerData.CustomEventId.OnVWActivate, "");
                break;
            case SuperWings.Heart:
                Traps.trapAngelHeart.ActivateMain();
                break;
        }

        static bool HasLuck() => Rand.Range(0, 100) < UpdateProfileBehaviour.config.rWingPvP;
    }

    void Block(Action<Player, bool> set)
    {
        if (IsUnlimited)
            return;
        set(this, true);
        Battle.After(PvpConfig.instance.wingsSkillCapping, () => set(this, false)); // the ship's own calls end with each safe zone
    }
}
