/*
 * Keeps the ship's kind, its look, skin, wing and drone in step. ChangePlayer is the centre:
 * SetShip, SetShipSkin and DieShipMerge first settle the level, skin or part and then go through
 * it, and it shows the right object, sets up the parts of single ships and tells the other
 * systems. The kind lives in playerCtrl.typeBull, with currentPlayerType as a second record that
 * only ChangePlayer writes here. TakeSkins has to fill wkSkinCtrls before skins can be changed or
 * exploded. Arrays go by index from 0, while the item and costume calls take ship numbers from 1.
 */
using System.Globalization;

namespace Torvane;

/// <summary>The ship carries an object for each kind of ship and shows one of them. Changing it brings all into line that depends on the kind.</summary>
public partial class Player
{
    const int MergedSuper = 5;
    const float TimeOfLentDrone = 27, Always = 100000;

    /// <summary>What a merged ship falls into, by index from the first merged one.</summary>
    static readonly (int First, int Second)[] parts = [(Ship3, Ship7), (Ship2, Ship8), (Ship4, Ship6), (Ship5, Ship9), (Ship1, Ship10)];

    public SceneObject[] playerType = new SceneObject[GameManager.ShipCount];
    public WKShipSkinController[] wkSkinCtrls = new WKShipSkinController[GameManager.ShipCount];
    /// <summary>
    /// Still names the ship that is being left until ChangePlayer overwrites it, even when SetShip
    /// has already put the new one into typeBull.
    /// </summary>
    public int currentPlayerType;
    public int equippedWingId;
    public SceneObject RaduvizoZShip;
    public SceneObject skinEffect;              // sparkles round the ships' last skins
    public Transform ship9LaserContainer, ship9EvolveContainer;
    public Ship10Controller ship10Controller;
    public MiniShipController currentDrone;
    public int savePowerDrone;
    public EventShipController eventShipCtrl;
    public int eventShipLevel = 1;
    public CanvasGroup canvasGroupEvolve;
    public Particles fxTakeBonus;
    public Routine corSquadBigBoy;
    public int[] celestialShips = new int[GameManager.ShipCount];   // 0 not asked yet, 1 no, 2 yes
    public int[] _weaponLevel = Unread(-1);

    public int weaponLevel => Read(_weaponLevel, static ship => BattleGearManager.GetLevel(ship, BattleGearType.DMG));

    public int evolveLevel => ItemManager.evolveLevel[Ship];

    public bool hasCelestialSetBonus
    {
        get
        {
            // Asked once for each ship and then kept, so a costume changed later does not count
            // until the entry is put back to 0.
            if (celestialShips[Ship] == 0)
                celestialShips[Ship] = ItemManager.GetSupportAugmented_CelestialBlessing() && Wears(ShipCostume.CELESTIAL) ? 2 : 1;
            return celestialShips[Ship] == 2;
        }
    }

    WKShipSkinController CurrentSkins => wkSkinCtrls[Ship];

    /// <summary>
    /// Fetches the controller at the first call if nothing has set it yet, so this also works
    /// early, when playerCtrl is still null.
    /// </summary>
    public int GetTypeShip() => (playerCtrl != null ? playerCtrl : playerCtrl = PlayerController.Instance).typeBull;

    public int GetPower() => playerCtrl.levelBull;

    /// <summary>The numbers of the two ships that one is made of; null for all others.</summary>
    /// <param name="ship">Its number, from 1.</param>
    public static (int First, int Second)? PartsOf(int ship) =>
        ship - 1 - FirstMerged is >= 0 and var merged && merged < parts.Length ? (parts[merged].First + 1, parts[merged].Second + 1) : null;

    /// <param name="ship">Its number, from 1.</param>
    /// <param name="countTryNow">One on trial counts too.</param>
    public bool IsEquippedCostume(int ship, ShipCostume costume, bool countTryNow) =>
        ItemManager.GetShipCostumeUsing(ship) == (int)costume || countTryNow && ItemManager.costumeTryNow == (ship, (int)costume);

    /// <param name="type">The ship's index.</param>
    public void ChangePlayer(int type)
    {
        // In this mode one special ship stands for all kinds. It is mounted at the first call and
        // only shown again later, and none of the bookkeeping below takes place.
        if (Battle.Mode.HasRunArms)
        {
            (RaduvizoZShip ??= RaduvizoZCallSkill.Mount(Transform)).SetActive(true);
            return;
        }
        StopEvade();
        thunderFx?.SetActive(false);
        Log.Info("------------------------ChangePlayer");
        playerCtrl.BreakFrozen();
        if (type == Ship9 && ship9LaserContainer != null)
            ship9LaserContainer.LocalPosition = default;
        WKDebug.Log(DevId.Quessa, "ChangePlayer:" + type);
        // The table goes by skin and then by ship, so this copies one ship's column into the
        // controller.
        for (var skin = 0; skin < playerCtrl.skinPowerUpgrade.Length; skin++)
            playerCtrl.skinPowerUpgrade[skin] = ItemManager.upgradeSkin[skin][type];
        // The time belongs to the ship that is left, so this must come before currentPlayerType
        // changes and before playTime returns to 0. typeBull would not do, as SetShip has already
        // changed it.
        Battle.AddTimeShipUsed(currentPlayerType);
        Battle.playTime = 0;
        currentPlayerType = playerCtrl.typeBull = type;
        // Must follow the new typeBull, since the wing is that of the present ship, and precede
        // ChangeParts, which reads equippedWingId.
        GetWingEquipedID();
        // Without a level manager, or before its first wave, the ship counts as used from wave 1.
        Battle.waveShipPlay[type] = LevelManager.instanceExists ? Math.Max(1, LevelManager.Instance.coutWave) : 1;
        ShowShip(type);
        UIGameplay.instance?.CheckZarozedPower();
        if (type >= FirstMerged)
        {
            playerCtrl.fxMerge?.SetActive(true);
            SoundManager.Instance.PlaySoundFx("DroneSpawn1");
            SuperPower(PvpConfig.instance.sendMergeSuper, MergedSuper, 0);
        }
        // Ship 13 keeps its blades, which ChangeParts would hide and stop, so only the prepared
        // shield bomb is ended for it.
        if (type == Ship13)
            playerCtrl.StopPrepShieldBomb();
        else
            ChangeParts(type);
        // A running evolve survives when the same ship is set again, as SetShipSkin does. Another
        // ship, or no evolve time left, queues it anew.
        if (evolve_currentActiveTime <= 0 || lastEvolveShipType != type)
            QueueEvolve(false);
        playerCtrl.isPlayingTransAnim = false;
        playerCtrl.StopDestroyEbullByRaycast();
        Inventory.UpdateItemUsingByShip(type + 1);
        Battle.OnShipSwitched();
        TellOthers();
        if (Inventory.IsUsingNewExpertItem(ExpertItemId.ChampionSquad) && UIGameplay.Squad != PilotSquad.None)
            Run(WaitExpertItemChampionSquad());
        CheckBarrierShutdown();
        queuedUpdateBarrierUI = true;
        // With cloaks a full barrier starts again from 0, while one that is partly filled keeps
        // its value.
        if (BarrierVersion == Cloaks)
        {
            if (barrierHp >= FullCloak)
                barrierHp = 0;
        }
        else if (UIGameplay.instance != null && HasBarrier)
            Run(CorShowBarrier());
        if (type == Ship4 && Wears(ShipCostume.VALENTINE25))
            Restart(ref corDelayEvolve, ActivateEvolveDelay());
        UIGameplay.instance?.RefreshTrySkill();
        SendClover();
    }

    /// <summary>An endless run goes on with the ship and the level that it had.</summary>
    public void SetShip(int type, int level)
    {
        playerCtrl.typeBull = type;
        // The saved level has to match the present one before ChangePlayer runs.
        playerCtrl.levelBull = playerCtrl.levelBulletSave = level;
        ChangePlayer(type);
        // ChangePlayer has already set the laser through ChangeParts, but ChangeLife may come
        // after that, so the laser is set once more. Without a saved state the value is 1, and
        // ChangeLife is not called.
        if (type == Ship10)
        {
            if (WKEncryptedData.GetInt("StateGun10Endless", 1) == 2)
                ship10Controller?.ChangeLife();
            SetLevelLaze10(false);
        }
    }

    public void SetShipSkin(int skinIndex)
    {
        // The skin is stored first because ChangePlayer reads it back when it shows the ship.
        // Passing the present ship changes the skin in place, without switching the object off and
        // on.
        SetShipSkinIndex(Ship, skinIndex);
        ChangePlayer(Ship);
        if (evolve_currentActiveTime <= 0)
            return;
        // The running evolve was left alone by ChangePlayer, so the drones that belong to it have
        // to take on the new skin here.
        if (Ship == Ship3)
            Evolve3RefreshDrone();
        else if (Ship == FirstMerged)
            Evolve11RefreshDrone();
    }

    public void SetShipSkinIndex(int shipIndex, int skinIndex)
    {
        // An index outside the ships is dropped silently, and nothing is stored.
        if (shipIndex is < 0 or >= GameManager.ShipCount)
            return;
        ItemManager.SetSpaceshipSkinIndex(shipIndex + 1, skinIndex);
        if (shipIndex == Ship7)
            WKBull7Sub.RefreshAll();
    }

    /// <summary>The super wing of the present ship, counted from 1.</summary>
    public int GetWingEquipedID()
    {
        if (IsMatch)
            PvPGameManager.localPlayerData.wingPvP = ItemManager.indexSuperWing;
        return equippedWingId = Wing;
    }

    /// <summary>One drone comes, and any other goes.</summary>
    /// <param name="type">The drone's number; 0 changes nothing.</param>
    public void ChangeMiniShip(int type)
    {
        if (type == 0)
            return;
        Log.Info("-----------ChangeMiniShip:" + type);
        if (MiniShipManager.instance == null)
            return;
        // The wanted drone is switched off with the rest and on again below. For an unknown number
        // all stay off.
        foreach (var other in MiniShipManager.instance.miniships)
            other?.Host.SetActive(false);
        if (MiniShipManager.Drone(type) is not { } drone)
            return;
        drone.Host.SetActive(true);
        drone.posOrder = 1;
        // Numbers 7 and 8 are tested first, so in a mode without a drone of its own they stay 27
        // seconds even in a trial battle, where any other drone gets 100000. In other battles the
        // rest keep the timeLife they have.
        if (type is 7 or 8 && Battle.Mode.OwnDrone == 0)
            drone.timeLife = TimeOfLentDrone;
        else if (IsTryNowBattle || Battle.Mode.OwnDrone > 0)
            drone.timeLife = Always;
    }

    /// <summary>In the mode of its own the drone grows with the weapon.</summary>
    public void RaiseDronePower()
    {
        const int MostPower = 9;
        // The test comes before the raise, so a drone at 9 still goes up to 10, and 10 is the
        // highest that this reaches.
        if (currentDrone == null || currentDrone.levelPower > MostPower)
            return;
        currentDrone.levelPower++;
        savePowerDrone++;
        currentDrone.CheckState();
        Log.Info("UP MINI " + currentDrone.levelPower);
    }

    /// <summary>A merged ship becomes one of its parts, and at its next death the other one. It does so twice.</summary>
    public void DieShipMerge(int shipIndex, ref int countShipRevive, ref int cacheShipRevive)
    {
        if (countShipRevive > 1)
            return;
        playerCtrl.fxMerge?.SetActive(true);
        SoundManager.Instance.PlaySoundFx("DroneSpawn1");
        ActiveSafeZone(0);
        // The first fall draws a part and the second takes the other: if 1 was drawn, First comes,
        // and with the count at 1 the next call gives 2 and so Second. The caller must pass the
        // same two variables both times, for they are the only memory of it.
        cacheShipRevive = countShipRevive == 0 ? Rand.Range(1, 3) : cacheShipRevive == 1 ? 2 : 1;
        if (shipIndex - FirstMerged is >= 0 and var merged && merged < parts.Length)
            ChangePlayer(cacheShipRevive == 1 ? parts[merged].First : parts[merged].Second);
        countShipRevive++;
    }

    public void WKSkin_Die(bool rewind)
    {
        UIRewardAll.Vibrate(2);
        // The ship in view must be the one that explodes, and in this mode that is the special
        // one. It takes no account of rewind.
        if (Battle.Mode.HasRunArms)
            RaduvizoZShip?.Get<ShipTransformController>()?.Explode();
        else
            CurrentSkins?.Explode(rewind);
    }

    /// <summary>The ship that belongs to an event takes the place of the player's.</summary>
    public void LoadEventShip()
    {
        HideShip(true);
        // Made once and kept, so later calls only set its level again and show it.
        if (eventShipCtrl == null)
            eventShipCtrl = Content.Load("WK/EventShip")?.Make<EventShipController>(parent: Transform);
        if (eventShipCtrl == null)
            return;
        eventShipCtrl.player = this;
        // Dividing by the scale of the parent cancels it: under a ship scaled to 0.5 it gets 2,
        // and 2 * 0.5 = 1.
        eventShipCtrl.Transform.LocalScale = Vector2.One / Transform.Scale; // a ship is drawn in pictures' units
        eventShipLevel = DecodeData.Get("EventShipLevel");
        eventShipCtrl.SetLevel(eventShipLevel);
        eventShipCtrl.Host.SetActive(true);
    }

    public void HideShip(bool isHide)
    {
        if (WKShipSkin.instance is not { } skin)
            return;
        // Only the drawing stops, as the ship's object stays active. Inactive sprites are
        // included, so that none shows up if its object is switched on while the ship is hidden.
        foreach (var sprite in skin.Host.AllInChildren<SpriteRenderer>(inactive: true))
            sprite.On = !isHide;
        foreach (var thruster in skin.fxThrusters)
            thruster.SetActive(!isHide);
    }

    public void HideUI(bool hide)
    {
        if (evolveActivateProg == null)
            return;
        if (canvasGroupEvolve == null)
            canvasGroupEvolve = evolveActivateProg.Host.GetOrAddComponent<CanvasGroup>();
        // The bar becomes transparent but its object stays active, so RepositionProgBars still
        // counts it and keeps its place.
        canvasGroupEvolve.Alpha = hide ? 0 : 1;
    }

    public void SpawEffectTakeBonus() => fxTakeBonus?.Play();

    public void ShowUIMerge() => UIShipMerge.instance?.ShowUIMerge();

    /// <summary>Only two ships take part in the tutorial.</summary>
    void TakeSkins()
    {
        for (var ship = 0; ship < playerType.Length; ship++)
        {
            // Skipped ships keep a null entry in wkSkinCtrls, which is why the uses of that array
            // test for null.
            if (playerType[ship] == null || GameContext.Instance.isTutorial && ship is not (Ship1 or Ship7))
                continue;
            wkSkinCtrls[ship] = playerType[ship].Get<WKShipSkinController>();
            wkSkinCtrls[ship]?.Init();
        }
    }

    bool Wears(ShipCostume costume) => IsEquippedCostume(Ship + 1, costume, false);

    void ShowShip(int type)
    {
        for (var ship = 0; ship < playerType.Length; ship++)
        {
            // Ships without an object are passed over. If the wanted one has none, the others are
            // still hidden.
            if (playerType[ship] == null)
                continue;
            if (ship != type)
                playerType[ship].SetActive(false);
            else if (playerType[ship].ActiveSelf)
                wkSkinCtrls[ship]?.ChangeSkin(playerCtrl.GetCurrentShipSkin(), -1);
            else
                playerType[ship].SetActive(true);
        }
    }

    /// <summary>Blades, lasers and costumes of single ships.</summary>
    void ChangeParts(int type)
    {
        if (MiniShipManager.instance is { } wings)
        {
            wings.blade13Left?.Host.SetActive(false);
            wings.blade13Right?.Host.SetActive(false);
        }
        playerCtrl.StopBlade13();
        // The pattern takes in both ships, so the match and the costume are required for either.
        // Wears asks about the present ship, which is the same as type by now.
        if (type is Ship12 or Ship6 && IsMatch && Wears(ShipCostume.VOIDSHADOW))
            PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnCorruptSuper,
                PvpConfig.instance.corruptSuperCd.ToString(CultureInfo.InvariantCulture));
        if (type is FirstMerged or Ship8 && Wears(ShipCostume.LUNARNY25) && equippedWingId == SuperWings.Viper)
        {
            HideFxPoison();
            playerCtrl.RemoveDebuff(PlayerDebuff.Corroded);
        }
        // Ship 9 leaves here because its wave has just begun to prepare, and the stop below, meant
        // for the other ships, would follow at once.
        if (type == Ship9)
        {
            playerCtrl.Fire9_ShieldWave(true);
            return;
        }
        playerCtrl.StopPrepShieldBomb();
        if (type == Ship10)
            SetLevelLaze10(false);
    }

    void TellOthers()
    {
        if (PowerController.Instance != null)
            PowerController.Instance.SetExtraLevel(playerCtrl.pvpLevelBullExtra);
        if (TrapManager.instance != null)
            TrapManager.instance.OnPlayerChangeShip();
        WKBossController.OnPlayerChangeShip();
        ShowUIMerge();
    }

    /// <summary>Costume 10 of ship 5 grows clover on the other side.</summary>
    void SendClover()
    {
        if (IsMatch && Ship == Ship5 && IsEquippedCostume(5, ShipCostume.STPATRICK25, false))
            PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnCCS5Activate, "");
    }

    /// <summary>False for a ship that is no merged one, or has done so twice.</summary>
    bool FallApart() => Ship switch
    {
        Ship11 => FallApart(ref playerCtrl.countShipRevive11, ref playerCtrl.cacheShipRevive11),
        Ship12 => FallApart(ref playerCtrl.countShipRevive12, ref playerCtrl.cacheShipRevive12),
        Ship13 => FallApart(ref playerCtrl.countShipRevive13, ref playerCtrl.cacheShipRevive13),
        Ship14 => FallApart(ref playerCtrl.countShipRevive14, ref playerCtrl.cacheShipRevive14),
        Ship15 => FallApart(ref playerCtrl.countShipRevive15, ref playerCtrl.cacheShipRevive15),
        _ => false,
    };

    bool FallApart(ref int count, ref int part)
    {
        // DieShipMerge has the same limit but returns nothing, so the test is made here too, to
        // tell the caller whether the ship goes on as one of its parts.
        if (count > 1)
            return false;
        DieShipMerge(Ship, ref count, ref part);
        return true;
    }
}
