/*
 * Cuts the network and presses each entry that the Place and Shelf enums declare, starting from a
 * quiet home screen each time. A door passes if the text made by Seen changes within four seconds
 * and no waiting sign remains half a second later.
 */
using Torvane.ZELPlugins;

namespace Torvane.Tests;

/// <summary>The game where there is no world outside.</summary>
public sealed class CutOffTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>They are all opened, which takes a moment each.</summary>
    [Fact]
    public void Each_door_opens_or_says_why_it_does_not()
    {
        Web.Cut = true;
        DecodeData.Set(GAMESTATE.LEVEL, 120);
        var doors = Enum.GetValues<Place>().SelectMany(static place => TabAttribute.Of(place))
            .Concat<Entry>(Enum.GetValues<Shelf>().SelectMany(static shelf => CardAttribute.Of(shelf))).ToList();
        // Guards the loop below, which would pass without a single press if the lookup of
        // attributes found nothing.
        Assert.True(doors.Count > 25, $"{doors.Count}: {string.Join(" ", doors.Select(static door => door.Name))}");
        foreach (var door in doors)
        {
            GoHome();
            if (ToastManager.Instance is { textToast: { } toast })
                toast.Text = ""; // two doors may say the same
            var before = Seen();
            door.Press();
            Assert.True(game.RunUntil(() => !UIWating.hasInstance && Seen() != before, 4), $"{door.Name} neither opens nor says anything.");
            game.Run(0.5);
            Assert.False(GAMESTATE.isWaitting || UIWating.hasInstance, $"{door.Name} lets the player wait.");
        }
    }

    /// <summary>
    /// A door shows itself by a new scene, an opened card, another number of popups or a toast; one
    /// of them is enough.
    /// </summary>
    static string Seen() => $"{Scenes.Current} {CardPage.IsOpen} {Scenes.FindAll<BasePopup>().Count} {ToastManager.Instance?.textToast?.Text}";

    void GoHome()
    {
        PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        game.Load("Home");
        game.Run(0.4);
        PopupManager.Instance.HideAllPopup(null); // what the home screen recommends
        game.Settle();
    }
}
