/*
 * Shows the battle's buttons, gauges, numbers and dialogs without a match being fought. Display
 * builds its own canvas and feeds it made-up values from a timer that ticks once a second. The
 * other pages leave the scene to PopupPages or ResultPages and pass a callback that brings it into
 * the state to be seen.
 */
namespace Torvane;

/// <summary>The gallery's pages on the battle's display.</summary>
static class BattleScreenPages
{
    const int Cooldown = 6;

    [GalleryPage("Battle/Pause with ship 15")]
    static SceneObject PauseOfShip15() => PopupPages.Page(static () =>
    {
        // This is static state, set before Open so that the pause screen finds the ship when it
        // opens.
        ItemManager.shipTryNow = 15;
        UIPause.Instance.Open();
    });

    [GalleryPage("Battle/Display")]
    static SceneObject Display()
    {
        BoosterButton[] boosters = [new("bomb", Ink.Orange, Key.Space, 110), new("wing", Ink.Gold, Key.F, 110), new("shield", Ink.Cyan, Key.E, 110)];
        var row = new Row(30).At(0, 330);
        foreach (var booster in boosters)
            row.Add(booster);
        var barrier = Content.Load("WK/IGUIBarrier").Build();
        var gauge = barrier.Get<IGUIBarrier>();
        var page = new Canvas("Page")
        {
            new PageBackground(),
            Caption("BOOSTERS, AND THEIR COOLDOWN IN A MATCH", 440),
            row,
            Caption("BARRIER", 190),
            new Sheet("Place") { barrier }.Sized(300, 200).At(58, 110),
            Caption("DAMAGE", -40),
            Caption("POPUPS", -330),
            new Row(24)
            {
                new SideButton("PAUSE", () => UIPause.Instance.Open()),
                new SideButton("NEW GAME", () => DialogNewGame.Instance.Show()),
            }.At(0, -400),
        };

        var second = 0;
        row.Every(0.1f, 1, () =>
        {
            second++;
            for (var i = 0; i < boosters.Length; i++)
            {
                // Counts from 6 down to 0 and starts over, seven steps in all, and each button is
                // two steps ahead of the one before. At second 1 the three show 5, 3 and 1.
                var left = Cooldown - (second + i * 2) % (Cooldown + 1);
                // Without the cast the division would be one of whole numbers, and give 0 for
                // everything below 6.
                boosters[i].ShowCooldown(left, left / (float)Cooldown);
            }
            gauge.container.SetActive(true);
            // The remainder climbs from 0 to 10, so the gauge goes from empty to full and then
            // starts over. The sign shows from 5 on.
            gauge.ShowShield(second % 11, 10, second % 11 * 100, 1000);
            gauge.ShowSign(second % 11 > 4);
            WKCanvasHUD.ShowDamageNumber(new(-1.5f, -2), 90 + second * 31);
            WKCanvasHUD.ShowDamageNumberB(new(1.3f, -2), 12500 + second * 731);
        });
        return page.Host;
    }

    [GalleryPage("Battle/An attack is held off, or not")]
    static SceneObject Attacks() => ResultPages.Page(25, 0, 26, static () =>
    {
        var (hud, times) = (GameManager.Instance.hud, 0);
        hud.Every(0.5f, 2, () =>
        {
            // Even counts are held off and odd ones get through, so the first is held off.
            if (times++ % 2 == 0)
                hud.PlayFxPvpAtkBlock();
            else
                hud.PlayFxPvpAtkTaken();
        });
    });

    [GalleryPage("Battle/The first match")]
    static SceneObject FirstMatch() => ResultPages.Page(1, 0, 1, static () =>
    {
        UIGameplay.instance.tutPVP.SetActive(true);
        // CheckWaveTutPVP takes no arguments, so the wave has to be in place before the call.
        UIGameplay.instance.opponentWave = 9;
        UIGameplay.instance.CheckWaveTutPVP();
    });

    static SectionHeader Caption(string text, float y) => new SectionHeader(text, 660, 22).At(0, y);
}
