/*
 * Shows ships in their skins and costumes, in the hangar's own screens and on plain sheets. The
 * hangar pages first write what the player owns, then build the scene or open a popup; on the
 * skins page a Visit component clicks its way in and keeps turning the skins. The sheets need no
 * player: they place ships by a running number on a grid, or hand FleetPages a row for each ship
 * model to show in turn.
 */
namespace Torvane;

/// <summary>All that the ships can wear, side by side, as it moves.</summary>
static class SkinPages
{
    /// <summary>The hangar's page of the skins, one after another, for a player who has some.</summary>
    [GalleryPage("Hangar/Skins")]
    static SceneObject InHangar() => InHangar(1);

    [GalleryPage("Hangar/Skins of ship 15")]
    static SceneObject InHangar15() => InHangar(15);

    /// <summary>
    /// Makes a player who owns the ship and its skins 1, 3 and 4, wears 3 in the campaign slot and
    /// 4 in PvP. Both worn skins must be among the owned ones, and all of it is written before
    /// HangarScene builds its parts.
    /// </summary>
    static SceneObject InHangar(int ship)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(GAMESTATE.GOLD, 250_000);
        DecodeData.Set(GAMESTATE.EVOLVE_STONE + ship, 60);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        // Ship and skin follow the prefix with nothing between them, so skin 3 of ship 15 has a
        // key ending in 153. Control below writes keys of the same form.
        foreach (var skin in new[] { 1, 3, 4 })
            DecodeData.Set($"{GAMESTATE.SKIN}{ship}{skin}", 1);
        DecodeData.Set($"{GAMESTATE.POWER_SKIN_SHIP}{ship}3", 4);
        ItemManager.SetSkinActive(ship, 3);
        ItemManager.SetSkinUsePvP(ship, 4);
        // Follows the two calls that choose the skins, so that it works from the new choice.
        ItemManager.UpdateSkin();
        // The ship's number is set in the initializer, before Visit can begin and use it.
        var page = new SceneObject("Hangar") { new Visit { ship = ship } };
        foreach (var part in HangarScene.Build())
            page.Add(part);
        return page;
    }

    [GalleryPage("Hangar/Costumes of ship 1")]
    static SceneObject OfShip1() => CostumesOf(1);

    [GalleryPage("Hangar/Costumes of ship 2")]
    static SceneObject OfShip2() => CostumesOf(2);

    [GalleryPage("Hangar/Colours of the VIP costume")]
    static SceneObject Colours() => PopupPages.Page(static () => UICustomizer.Show(ShipModel.All[^1].Number));

    /// <summary>Every third ship wears something else in duels, and all that are merged may come.</summary>
    [GalleryPage("Hangar/A set of equipment")]
    static SceneObject OneSet() => ShopPages.Lent(ShopPages.OwnAll, PopupPages.Page(static () => UIPresetDetails.Show(new()
    {
        name = "Iron rain", pilot = [1, 4, 7],
        ships = [.. Enumerable.Range(0, SyncDataUtil.MAX_SHIP).Select(static i => new ShipPreset
        {
            skin = i % 4, wing = i % 5, pSkin = i % 3, pWing = i % 3 * 4, expert = [i % 2 == 0 ? 1 : ShipPreset.Empty, 3],
        })],
    })));

    [GalleryPage("Hangar/Squads")]
    static SceneObject Squads() => PopupPages.Page(UIPilotSquad.Show);

    [GalleryPage("Hangar/Choice of a pilot")]
    static SceneObject ChoiceOfPilot() => PopupPages.Page(static () =>
    {
        // Unlocked before the screen is shown. Pilot 12, clicked below, is not among the three, so
        // the page shows the choice of one that is not unlocked here.
        foreach (var pilot in new[] { 2, 9, 16 })
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
        UISelectPilotIAP.Show(true);
        // Instance is used only after Show, which has to bring the screen up first.
        UISelectPilotIAP.Instance.ClickSelectPilot(12);
    });

    [GalleryPage("Hangar/About squads")]
    static SceneObject AboutSquads() => PopupPages.Page(UIPilotSquadInfo.Show);

    /// <summary>For who has all its skins.</summary>
    [GalleryPage("Hangar/How ship 15 is flown")]
    static SceneObject Control() => PopupPages.Page(static () =>
    {
        foreach (var skin in new[] { 1, 3 })
            DecodeData.Set($"{GAMESTATE.SKIN}15{skin}", 1);
        UISkinConfig_Ship15.Show();
    });

    /// <summary>What a skin adds to its ship's weapon. Each fires with its fourth, its fifth and its best.</summary>
    [GalleryPage("Ships/Extra parts")]
    static SceneObject ExtraParts()
    {
        const int Level = 6;
        const float Seconds = 4;
        return FleetPages.InTurns("Extra parts", Seconds, ShipModel.All.Select(static model =>
        {
            var row = new SceneObject("Row");
            // Where BestSkin is 4 or 5, the third gun repeats one of the first two.
            int[] skins = [4, 5, model.BestSkin];
            // The guns stand at x -2.3, 0 and 2.3, as i - 1 runs from -1 to 1.
            for (var i = 0; i < skins.Length; i++)
                row.Add(WeaponPages.Gun(model.Number, new((i - 1) * 2.3f, -3), Level, skins[i]));
            return row;
        }));
    }

    /// <summary>All skins of a ship, large, one ship after another.</summary>
    [GalleryPage("Ships/Looks")]
    static SceneObject Looks() => FleetPages.InTurns("Looks", 3, ShipModel.All.Select(static model =>
    {
        var sheet = new SceneObject("Sheet");
        // Skin 0 and BestSkin are both included. Three stand in a row, and whole division gives
        // the row: skin 4 is at x 1 * 2.3 - 2.3 = 0 and y 3.6 - 1 * 3 = 0.6.
        for (var skin = 0; skin <= model.BestSkin; skin++)
            sheet.Add(ShipPages.Stand(model.Number, skin, new(skin % 3 * 2.3f - 2.3f, 3.6f - skin / 3 * 3), 1.4f, false));
        return sheet;
    }));

    [GalleryPage("Ships/Costumes")]
    static SceneObject Costumes()
    {
        const int Across = 5;
        var page = new SceneObject("Costumes") { new StarBackground() };
        var names = new Canvas("Names");
        // Counts on across both loops, so ships of different costumes share one grid without gaps.
        var place = 0;
        foreach (var look in CostumeLook.All)
            foreach (var ship in look.Ships)
            {
                // Centres five columns on x 0. The division by Across is a whole one and must come
                // before the factor 2.1: place 7 is column 2, row 1, which gives x 0 and y 4.5 -
                // 2.1 = 2.4.
                Vector2 at = new((place % Across - (Across - 1) / 2f) * 1.42f, 4.5f - place / Across * 2.1f);
                page.Add(ShipPages.Stand(ship, 0, at, 0.8f, false, (int)look.Costume));
                // The canvas counts 100 units to one of the scene, so the label of place 7 lands
                // at 0, 240 - 96 = 144, just under its ship.
                names.Add(new Label($"{look.Costume} {ship}", 14, Ink.Dim).At(at.X * 100, at.Y * 100 - 96));
                place++;
            }
        page.Add(names.Host);
        return page;
    }

    /// <summary>From left to right: around it, fired, and both after its second life has begun.</summary>
    [GalleryPage("Ships/Balls of ship 10 in costumes")]
    static SceneObject Balls()
    {
        var page = new SceneObject("Balls") { new StarBackground() };
        var y = 3;
        // Each set of pictures takes one row, at y 3, 0, -3 and so on down; its four pictures
        // stand at x -2.4, -0.8, 0.8 and 2.4.
        foreach (var balls in LocalCostumeConfig.instance.ship10BallSprites)
        {
            var x = -2.4f;
            foreach (var picture in new[] { balls.subNormal, balls.mainNormal, balls.subRelife, balls.mainRelife })
            {
                page.Add(new SceneObject("Ball", at: new(x, y)) { new SpriteRenderer { Picture = picture } });
                x += 1.6f;
            }
            y -= 3;
        }
        return page;
    }

    /// <summary>
    /// Gives the ship a costume and puts it on while the page is being made, ahead of the action
    /// that opens the popup.
    /// </summary>
    static SceneObject CostumesOf(int ship)
    {
        ItemManager.SetShipCostume(ship, ship, 1);
        ItemManager.SetShipCostumeUsing(ship, ship);
        return PopupPages.Page(() => UICostumeShip.Show(ship));
    }

    /// <summary>
    /// Plays a visitor to the hangar, choosing the ship and leafing through its skins without end.
    /// </summary>
    sealed class Visit : Component
    {
        public int ship;

        protected override void OnBegin() => Run(Look());

        IEnumerator<Wait> Look()
        {
            const float Each = 2.5f;
            // The clicks go through static instances that the hangar's parts must have set by
            // then, hence the wait before the first.
            yield return 0.5f;
            IconPickUpgrade.instance.HandClickSpaceship(ship);
            IconPickUpgrade.instance.ClickSkin();
            // Waits before each step, so the skin worn at the start is also seen for 2.5 seconds.
            while (true)
            {
                yield return Each;
                UIUpgradeShip.instance.skins.Next();
            }
        }
    }
}
