/*
 * Builds sample screens of the boss list, the mission popups and the solo card. The boss pages go
 * through Page, which writes progress, runs the page's preparation and only then builds the list
 * from its content file. The mission pages go through Missions, which stores a level and leaves
 * the opening to PopupPages.
 */
namespace Torvane;

/// <summary>The gallery's pages on the bosses that are fought again, for players who have come more or less far.</summary>
static class BossModePages
{
    [GalleryPage("Boss mode/First boss")]
    static SceneObject First() => Page(6, 4, static () => { });

    [GalleryPage("Boss mode/On the way")]
    static SceneObject Later() => Page(60, 56, static () =>
    {
        // The 56 in this key is the number passed as seen, just as Won uses 24 for both, so change
        // the two together.
        WKEncryptedData.SetInt("StarBoss56", 1);
        // Counted from the present, so the stored time lies 24 minutes ahead whenever the page is
        // opened.
        ItemManager.WriteTimestamp(GAMESTATE.TIME_BOSS_PLAY_EASY + 14, ItemManager.Now.AddMinutes(24));
        WKEncryptedData.SetInt("CrystalDrop156", 99);
    });

    [GalleryPage("Boss mode/All stars")]
    static SceneObject Won() => Page(60, 24, static () => WKEncryptedData.SetInt("StarBoss24", 3));

    [GalleryPage("Boss mode/Small ones")]
    static SceneObject Small() => Page(60, 56, static () => DecodeData.Set(GAMESTATE.MINI_BOSS_STAGE, 7), isSmall: true);

    [GalleryPage("Missions/All")]
    static SceneObject All() => Missions(30, UIMissions.Show);

    [GalleryPage("Missions/A ship's")]
    static SceneObject OfShip() => Missions(30, static () => UILevelSpecial.Show(3));

    [GalleryPage("Missions/With a skin that is missing")]
    static SceneObject OfSkin() => Missions(30, static () =>
    {
        WKEncryptedData.SetInt("PassLevelSpecial2", 1);
        UILevelSpecial.Show(2);
    });

    [GalleryPage("Missions/A drone's")]
    static SceneObject OfDrone() => Missions(30, static () =>
    {
        DecodeData.Set(GAMESTATE.PASS_DRONE_MISSION + 2, 1);
        UIPopupSpecialDrone.Show(1);
    });

    [GalleryPage("Modes/Solo")]
    static SceneObject Solo()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(GAMESTATE.LEVEL_BOSS, 28);
        return KitPages.Page(CardPage.List(CardAttribute.Of(Shelf.Solo), 1030).At(0, 0));
    }

    static SceneObject Missions(int level, Action show)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        return PopupPages.Page(show);
    }

    /// <summary>
    /// The preparation runs before Build, so its data is in place when the list is made. Switching
    /// to the small bosses needs the UIChooseBoss component and therefore waits until after it.
    /// </summary>
    static SceneObject Page(int level, int seen, Action prepare, bool isSmall = false)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        DecodeData.Set(GAMESTATE.LEVEL_BOSS, seen);
        prepare();
        var screen = Content.Load("Levels/Bosses").Build();
        if (isSmall)
            screen.Get<UIChooseBoss>().ClickChangeMode();
        var canvas = new Canvas("Screen") { new PageBackground() };
        canvas.Host.Add(screen);
        return canvas.Host;
    }
}
