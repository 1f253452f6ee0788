/*
 * Tells the tests how to reach each page and the things on it. A test enters a page, which runs
 * Open if there is one, then asks Things for the list and runs the Choose of a Thing to put it on
 * view. Some lists read instances that are there only once the page is open, so they must be asked
 * for after Enter. A Choose may run many times, also after purchases, and so has to set up for
 * itself what it needs.
 */
namespace Torvane.Tests;

public sealed partial class RoundTests
{
    /// <summary>How each page is opened, and how each thing there comes on view. Without a page each thing has a popup of its own.</summary>
    static readonly Dictionary<string, (Action Open, Func<IEnumerable<Thing>> Things)> pages = new()
    {
        ["Ships"] = (null, static () => Each(SyncDataUtil.MAX_SHIP, Hangar.HandClickSpaceship)),
        ["Skins"] = (null, static () => new[] { 1, 4, 9, 12, 15 }.SelectMany(SkinsOf)),
        ["Costumes"] = (null, static () => new[] { 1, 9 }.SelectMany(static ship =>
            UICostumeShip.Revealed(ship).Select(costume => new Thing($"{ship}.{costume}", () => UICostumeShip.Show(ship, costume))))),
        ["Ranks"] = (null, static () => Each(SyncDataUtil.MAX_SHIP, static ship => UIRankUp.Show(ship, null))),
        ["Fusion"] = (null, static () => Each(Fusion.Kinds, UIDialogFusion.Show).SelectMany(static thing => thing.Name == "2"
            ? new[] { thing, new("2 with luck", static () => FuseWithLuck(2)) }
            : [thing])),
        ["More sets"] = (null, static () => Each(1, static _ =>
        {
            // Not one of the purses Furnish fills, so it is given at each opening.
            DecodeData.Set(GAMESTATE.PVP_POINT, Much);
            UIPresetAdd.Show();
        })),
        ["Golden"] = (null, static () => new[] { 1, 2, 4, 9, 15 }.Select(static ship => new Thing($"{ship}", () => UIZarozed.Show(ship - 1)))
            .Prepend(new("two parts", static () => MergeParts(ship: 1, part: 2)))),
        ["Augments"] = (null, static () => LocalAugmentConfig.instance.augmentSlotTypes.SelectMany(static ship =>
            ship.Value.Keys.Select(skin => new Thing($"{ship.Key}.{skin}", () => UIAugment.Show(ship.Key, skin))))),
        ["Evolving"] = (null, static () => Each(SyncDataUtil.MAX_SHIP, UIInfoEvolveRank.Show)),
        ["Merging"] = (null, static () => Each(SyncDataUtil.MAX_SHIP, UIShipMergeInfo.Show).Skip(IconPickUpgrade.LastSoldShip)),
        ["Beside them"] = (null, static () =>
        [
            new("pilot", static () => UIPilotInfo.Show(4)), new("pilot of a friend", static () => UIPilotInfo.Show(4, isPlayer: false, pilotLevel: 7)),
            new("energy for pilots", UIPilotBuyEnergy.Show), new("levels of gear", static () => UIGearLevels.Show(2)),
            new("squads", static () =>
            {
                // The seats are unlocked before the popup is shown, so that it opens with both.
                PilotManager.SetCoPilotUnlock(1, 1);
                PilotManager.SetCoPilotUnlock(2, 1);
                UIPilotSquad.Show();
            }),
            new("passes", static () => UIChooseSpaceship.Show(UIChooseSpaceship.ForLevel)), new("colours of the fifteenth", static () => UICustomizer.Show(15)),
            new("weapons of the fifteenth", UISkinConfig_Ship15.Show), new("sets", UIPresets.Show), new("menu", UIService.Show), new("settings", UISetting.Show),
            new("a set", static () =>
            {
                UIPresets.LoadPresets();
                UIPresetDetails.Show(UIPresets.presets[0]);
            }),
            new("boss of the clan", UiCustomClanBoss.Show), new("boss of the world", static () => UiCustomWorldBoss.Show(true)),
        ]),
        ["Drones"] = (static () => Screen.ClickTabMini(), static () => Each(DroneTemplates.Count, static drone => Screen.ClickSelectMini(drone - 1))),
        ["Drone skins"] = (static () => Screen.ClickTabMini(), static () => new[] { 1, 6, 12 }.SelectMany(SkinsOfDrone)),
        ["Wings"] = (static () => Screen.ClickTabWings(), static () => Each(UIWingsEquip.Revealed, static wing => UIWingsEquip.instance.ClickWings(wing - 1))),
        ["Gear"] = (UIBattleGear.Show, static () => Each(SyncDataUtil.MAX_SHIP - 2, static ship =>
        {
            // The ship is chosen before the slot; even ships show DMG and odd ones BAR, so both
            // kinds are met.
            Hangar.HandClickSpaceship(ship);
            UIBattleGear.Instance.Select(ship % 2 == 0 ? BattleGearType.DMG : BattleGearType.BAR);
        })),
        ["Pilots"] = (UIPilotForce.Show, static () => Each(SyncDataUtil.MAX_PILOT, static pilot => UIPilotForce.Instance.ClickSelectPilot(pilot))
            .Append(new("the captain for a co-pilot", static () => Change(PilotManager.CoPilot1, 4)))
            .Append(new("one co-pilot for the other", static () => Change(PilotManager.CoPilot2, 7)))),
        ["Items"] = (UIInventory.Show, static () => Each(UIInventory.Instance.cells.Length, static item => UIInventory.Instance.cells[item - 1].Click())),
        ["Talents"] = (static () => { }, static () => new[] { 0, 7, (int)TalentID.POWER_UP }
            .Select(static talent => new Thing($"{talent}", () =>
            {
                // Back first, so each talent is chosen from the same place, whichever was open
                // before.
                TalentManager.instance.GoBack();
                TalentManager.instance.ClickSelectTalent((TalentID)talent);
            }))),
        ["Cards"] = (static () => TalentManager.instance.ClickShowCard(), static () => Each(Cards.Count, static card => CardManager.instance.OnLickCard(card - 1))),
        ["Tech"] = (static () => TalentManager.instance.ClickTech(),
            static () => TechManager.CHILD_NODES.Select(static node => new Thing($"{node.ID}", () => UITech.instance.OnSelect(node)))),
    };

    /// <summary>
    /// Ships count from zero here, so ship 1 is the one listed as 2. Furnish gives it three of part
    /// 2, and it must own as many as ToMerge asks for.
    /// </summary>
    static void MergeParts(int ship, int part)
    {
        UIZarozed.Show(ship);
        for (var taken = 0; taken < GoldenCraft.ToMerge; taken++)
            UIZarozed.Instance.ClickSelectPart(part);
    }

    /// <summary>All three seats are taken.</summary>
    static void Change(int seat, int pilot)
    {
        // Unlocked and seated anew each time, for a press or an earlier choice may have moved the
        // pilots.
        foreach (var slot in new[] { 1, 2 })
            PilotManager.SetCoPilotUnlock(slot, 1);
        // Furnish unlocks 4, 7 and 10. Whoever is then chosen already sits elsewhere: 4 is the
        // captain and 7 the first co-pilot.
        PilotManager.SetPilotUsing(4);
        PilotManager.SetCoPilotUsing(1, 7);
        PilotManager.SetCoPilotUsing(2, 10);
        UIPilotForce.Instance.ClickTopPilot(seat);
        UIPilotForce.Instance.ClickSelectPilot(pilot);
    }

    static void FuseWithLuck(int stone)
    {
        UIDialogFusion.Show(stone);
        // Each luck field is clicked once, after the stone is on view.
        foreach (var luck in UIDialogFusion.Instance.imgBonusLucky)
            luck.Click();
    }

    /// <summary>
    /// Name begins the thing's line in the kept files, so another name changes them.
    /// </summary>
    readonly record struct Thing(string Name, Action Choose);

    /// <summary>
    /// Numbers run from 1 to count; where the game counts from zero, the caller takes one off. A
    /// count of 0 gives an empty list.
    /// </summary>
    static IEnumerable<Thing> Each(int count, Action<int> choose) => Enumerable.Range(1, count).Select(number => new Thing($"{number}", () => choose(number)));

    /// <summary>
    /// The first of the shown skins is left out. The rest are named by ship and skin, as in 4.3.
    /// </summary>
    static IEnumerable<Thing> SkinsOf(int ship) => SkinController.Shown(ship).Skip(1).Select(skin => new Thing($"{ship}.{skin}", () =>
    {
        // A skin view left open by the thing before is closed, then the ship is chosen, since
        // ShowSkin is told only the skin.
        Hangar.CloseSkinView();
        Hangar.HandClickSpaceship(ship);
        Hangar.ShowSkin(skin);
    }));

    /// <summary>As the arrow leads from one to the next.</summary>
    static IEnumerable<Thing> SkinsOfDrone(int drone) => Enumerable.Range(1, MiniShipController.SkinsOf(drone)).Select(skin => new Thing($"{drone}.{skin}", () =>
    {
        // Off before the drone changes and on after it, so the clicks start from a view just
        // opened.
        Screen.droneSkinObj.SetActive(false);
        Screen.ClickSelectMini(drone - 1);
        Screen.droneSkinObj.SetActive(true);
        // Skin 1 is one click away and skin 3 three, so the count holds only from the view's
        // starting place.
        for (var i = 0; i < skin; i++)
            Screen.droneSkinObj.InChildren<UIDroneSkin>().ClickNext();
    }));
}
