using static Torvane.BattleGearRarity;

namespace Torvane;

/// <summary>The gear of the hangar's ship: its weapon or its cloak, the parts for it, and what the next step brings.</summary>
public partial class UIBattleGear : SingletonPopup<UIBattleGear>, IFollowsPlayer
{
    const string TabName = "tab_gear";
    const int FromLevel = 10;
    const float FullCloak = 1000;

    public BattleGearType selectedType;

    /// <summary>The rarity of the parts that the next press uses.</summary>
    public BattleGearRarity selectedRarity;

    /// <summary>A step into the next tier is a feast.</summary>
    readonly WKAudioSequence asUpRarity = new() { playOnEnable = false, steps = [new() { clips = ["Evolve"] }, new() { delay = 0.9f, clips = ["Level Up"] }] };

    /// <summary>What sounds at the last level, the greatest feast.</summary>
    readonly WKAudioSequence asLevelUpMax = new()
    {
        playOnEnable = false, steps = [new() { clips = ["Evolve"] }, new() { delay = 0.7f, clips = ["Level Up"] }, new() { delay = 0.5f, clips = ["Reward"] }],
    };

    /// <summary>From 0.</summary>
    static int Ship => IconPickUpgrade._index - 1;

    int Level => BattleGearManager.GetLevel(Ship, selectedType);

    [Tab(Place.Hangar, 40)]
    static PlaceTab Tab() => new("gear", TabName, Show) { Scene = HangarTabs.Scene, FromLevel = FromLevel, Sign = static () => CanImprove ? -1 : 0 };

    static bool CanImprove => Improvable > 0;

    /// <summary>The first of the player's ships that can have better gear; 0 for none.</summary>
    static int Improvable => Ships.Find(CanImproveShip);

    /// <summary>The player's ships, by their numbers.</summary>
    static List<int> Ships => [.. Enumerable.Range(1, SyncDataUtil.MAX_SHIP).Where(ItemManager.OwnsShip)];

    static bool CanImproveShip(int ship) =>
        BattleGearManager.CanImprove(ship - 1, BattleGearType.DMG) || BattleGearManager.CanImprove(ship - 1, BattleGearType.BAR);

    public static void Show()
    {
        // Who looked at a ship that he has yet to buy comes for the gear of those that he has.
        if (IconPickUpgrade.instance.OrNull() is { } hangar && !ItemManager.OwnsShip(Ship + 1) && !CanImproveShip(Ship + 1))
            hangar.HandClickSpaceship(Math.Max(1, Improvable));
        var ui = Instance;
        ui.Select(BattleGearType.DMG);
        ui.Open();
    }

    /// <summary>Opens the gear of one ship, from wherever the player is.</summary>
    public static void ShowShip(int ship)
    {
        if (IconPickUpgrade.instance.OrNull() is { } hangar)
            hangar.HandClickSpaceship(ship);
        else
            Sortie.ShowInHangar(ship);
        QuestWay.Tab(Place.Hangar, TabName).Press();
    }

    public void Select(BattleGearType type)
    {
        selectedType = type;
        txtGain.Host.SetActive(false);
        for (var rarity = Common; rarity <= Immortal; rarity++)
        {
            news[(int)rarity].Count = BattleGearManager.GetNotiNewItem(Ship, type, rarity) && BattleGearManager.GetItems(Ship, type, rarity) > 0 ? -1 : 0;
            BattleGearManager.SetNotiNewItem(Ship, type, rarity, false);
        }
        ChooseParts();
        Refresh();
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        Host.Add(asUpRarity);
        Host.Add(asLevelUpMax);
    }

    protected override void OnFrame()
    {
        if (!ZELPlugins.PopupManager.IsFree(this))
            return;
        if (Input.Down(Key.Left))
            StepShip(-1);
        else if (Input.Down(Key.Right))
            StepShip(1);
    }

    void SelectItem(BattleGearRarity rarity)
    {
        selectedRarity = rarity;
        Refresh();
    }

    /// <summary>The lowest that the player has, for they are of least use elsewhere; else the ones that are missing.</summary>
    void ChooseParts()
    {
        selectedRarity = BattleGearManager.IsCharged(Ship, selectedType)
            ? BattleGearManager.GetUpgradeRarity(Math.Min(Level, BattleGearConfig.MAX_LEVEL - 1))
            : BattleGearManager.GetRarityFromLevel(Level);
        for (var rarity = Immortal; rarity >= Common; rarity--)
            if (BattleGearManager.Fits(Ship, selectedType, rarity) && BattleGearManager.GetItems(Ship, selectedType, rarity) > 0)
                selectedRarity = rarity;
    }

    /// <summary>The neighbour among the player's ships; the whole hangar follows.</summary>
    void StepShip(int by)
    {
        var ships = Ships;
        if (ships.Count < 2)
            return;
        IconPickUpgrade.instance.HandClickSpaceship(ships[(ships.IndexOf(IconPickUpgrade._index) + by + ships.Count) % ships.Count]);
        stage.Show(IconPickUpgrade._index, ItemManager.GetSpaceshipSkinIndex(IconPickUpgrade._index), new(by, 0));
        Select(selectedType);
    }

    /// <summary>Charges the level, or takes the step to the next one. Without the parts it leads to where they are.</summary>
    void ClickMain()
    {
        var step = BattleGearManager.Next(Ship, selectedType, selectedRarity);
        var (level, strength) = (Level, Strength(Level));
        if (level >= BattleGearConfig.MAX_LEVEL)
            return;
        if (selectedType == BattleGearType.BAR && UpdateProfileBehaviour.config.disBarr2)
        {
            ToastManager.Show(Text("msg_coming_soon"));
            return;
        }
        if (BattleGearManager.GetItems(Ship, selectedType, selectedRarity) < step.Parts)
        {
            ClickGetParts();
            return;
        }
        if (!BattleGearManager.Improve(Ship, selectedType, selectedRarity))
        {
            UIDialogBuyItem.CallShowGoldEnough(step.Gold);
            return;
        }
        if (!BattleGearManager.Fits(Ship, selectedType, selectedRarity) || BattleGearManager.GetItems(Ship, selectedType, selectedRarity) == 0)
            ChooseParts();
        Refresh();
        if (Level == level)
        {
            SoundManager.instance.PlaySoundUI("Charge");
            sockets[(int)selectedType].face.Transform.PunchScale(0.1f, 0.3f, 4).Unscaled();
            return;
        }
        IconPickUpgrade.instance?.UpdateCP(true);
        if (Level >= BattleGearConfig.MAX_LEVEL)
        {
            asLevelUpMax.Play();
            stage.Transform.PunchScale(0.2f, 0.8f, 5).Unscaled();
        }
        else if (BattleGearManager.GetSubLevelFromLevel(Level) == 1)
            asUpRarity.Play();
        else
            SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        sockets[(int)selectedType].Transform.PunchScale(0.25f, 0.5f, 5).Unscaled();
        Rise($"+{Decimal(Strength(Level) - strength)}%");
    }

    void ClickGetParts()
    {
        if (!BattleGearManager.IsComplete(Ship))
            BattleGearManager.SetTargetShip(Ship + 1);
        UIChestController.Show(TypeChest.MilitaryChest);
    }

    /// <summary>The parts that have come may be others than those that were missing.</summary>
    void IFollowsPlayer.Refresh()
    {
        ChooseParts();
        Refresh();
    }

    /// <summary>The weapon's damage, or how much of the cloak a pickup fills, in percent.</summary>
    float Strength(int level) => BattleGearManager.GetStrength(selectedType, level) * (selectedType == BattleGearType.DMG ? 1 : 100 / FullCloak);
}
