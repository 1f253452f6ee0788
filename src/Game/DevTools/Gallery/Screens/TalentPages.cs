/*
 * Shows the talent screen at several stages of a player's progress. Prepare writes the stored
 * levels and riches, Page builds the screen from them and leaves any clicks to an Opener, which
 * runs them once the screen is there. Power-up is a popup instead and calls Prepare within its own
 * action.
 */
namespace Torvane;

/// <summary>Talents, cards and tech, of a beginner and of somebody who has all.</summary>
static class TalentPages
{
    [GalleryPage("Talents/None")]
    static SceneObject None() => Page(level: 9, learned: 0);

    [GalleryPage("Talents/Some")]
    static SceneObject Some() => Page(level: 60, learned: 3);

    [GalleryPage("Talents/All")]
    static SceneObject All() => Page(level: 200, learned: Talents.Top);

    [GalleryPage("Talents/Cards")]
    static SceneObject CardsOfSome() => Page(60, 3, static () => TalentManager.instance.ClickShowCard());

    [GalleryPage("Talents/First card")]
    static SceneObject FirstCard() => Page(9, 0, static () => TalentManager.instance.ClickShowCard());

    [GalleryPage("Talents/Tech")]
    static SceneObject Tech() => Page(60, 3, static () =>
    {
        // The list is asked for anew at each step, since an upgrade may change it. Steps take its
        // places 0, 1 and 2 in turn: step 5 takes place 2, or the first if there are fewer than
        // three. First throws when nothing can be upgraded.
        foreach (var step in Enumerable.Range(0, 24))
            TechManager.Upgrade(TechManager.CheckUpgradableTech().ElementAtOrDefault(step % 3) ?? TechManager.CheckUpgradableTech().First());
        TalentManager.instance.ClickTech();
    });

    [GalleryPage("Talents/Learning")]
    static SceneObject Learning() => Page(60, 2, static () =>
    {
        TalentManager.instance.ClickUpgrade();
        TalentManager.instance.ClickUpgrade();
    });

    [GalleryPage("Talents/Power-up")]
    static SceneObject PowerUp() => PopupPages.Page(static () =>
    {
        Prepare(60, 3);
        UITalentPowerUp.Show();
    });

    static SceneObject Page(int level, int learned, Action then = null)
    {
        Prepare(level, learned);
        var page = TalentManager.Build().First();
        // The Opener always gets an action, an empty one when the page needs no clicks.
        page.Add(new PopupPages.Opener { open = then ?? (static () => { }) });
        return page;
    }

    static void Prepare(int level, int learned)
    {
        WKEncryptedData.SetInt("FirstShowTalent", 1);
        DecodeData.Set(GAMESTATE.LEVEL, level);
        DecodeData.Set(GAMESTATE.GOLD, 100 * level);
        DecodeData.Set(GAMESTATE.CRYSTAl, 3 * level);
        // Stops short of the level itself: at level 60, campaigns 1 to 59 are passed.
        for (var passed = 1; passed < level; passed++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + passed, 3);
        // Whole division: level 9 gives 1, level 60 gives 12, level 200 gives 40.
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, level / 5);
        // Talents with odd numbers get one level more, unless learned is 0 or a multiple of
        // Talents.Top; so 2 gives 2 and 3 in turn. Min keeps each within its own top.
        for (var talent = 0; talent < SyncDataUtil.MAX_TALENT; talent++)
            DecodeData.Set(GAMESTATE.TALENT_LEVEL + (TalentID)talent,
                Math.Min(learned + talent % 2 * (learned % Talents.Top == 0 ? 0 : 1), Talents.TopOf((TalentID)talent)));
        // Beginners stop here, without the three strong ships and without tech.
        if (level < 50)
            return;
        // Must follow the loop over the ships, which would write level / 5 over it.
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 1, SyncDataUtil.POWER);
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 2, SyncDataUtil.POWER);
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 3, SyncDataUtil.POWER);
        TechManager.InitData();
    }
}
