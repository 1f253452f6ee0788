using System.Text.RegularExpressions;
using Torvane.ZELPlugins;
using MethodInfo = System.Reflection.MethodInfo;

namespace Torvane.Tests;

/// <summary>
/// Of each kind of button on the pages of a group the first one is pressed: what it takes and gives, opens or shows. The files in Buttons name the groups; an
/// empty one adds a group. See <see cref="Kept"/>.
/// </summary>
public sealed partial class ButtonTests
{
    const string Folder = "Buttons";
    const string Award = "Tide/Voyage, an award waits"; // the service that has told of it is not there
    const int Told = 12, Credits = 99_900;

    public static TheoryData<string> Groups => [.. Kept.Names(Folder)];

    static List<Button> Buttons => Scenes.FindAll<Button>().FindAll(static button => button.Clicked != null && button.Interactable && button is not CloseButton
        && button.InParents<Gallery>() == null && button.InParents<FootBar>() == null && button.InParents<CurrencyPill>() == null
        && button.Host.Active && Pointer.PlaceOf(button) != null);

    [Theory, MemberData(nameof(Groups))]
    public void Each_kind_of_button_does_what_it_did(string group)
    {
        List<string> found = [];
        HashSet<MethodInfo> pressed = [];
        var game = Begin();
        try
        {
            foreach (var page in Gallery.Pages.Where(page => page.Split('/')[0] == group && page != Award).ToArray())
                while (true)
                {
                    game.ShowPage(page);
                    game.Run(0.6);
                    if (Buttons.Find(button => !pressed.Contains(button.Clicked.Method)) is not { } button)
                        break;
                    pressed.Add(button.Clicked.Method);
                    var (name, before) = ($"{page[(group.Length + 1)..]} > {PageText.Of(button)}", PageText.Now());
                    var change = New().Replace(game.Take(button, patience: 0.2), "").TrimEnd();
                    var now = WaitScene.IsLeaving ? "leaves" : PageText.Without(PageText.Now(), before, Told);
                    found.Add($"{name}: {now} → {change}");
                    if (!WaitScene.IsLeaving && Scenes.Find<Gallery>() != null && InAppManager.Credit >= Credits)
                        continue;
                    game.Dispose();
                    game = Begin();
                }
        }
        finally
        {
            game.Dispose();
        }
        Kept.Check(Folder, group, found);
    }

    /// <summary>A board that is saved for the first time.</summary>
    [GeneratedRegex(@"H_EVENT_\w+\.(dayNow|listMapItem|\w+\.\d+\.index)\S*( |$)")]
    private static partial Regex New();

    static TestGame Begin()
    {
        var game = new TestGame();
        Credit.Have(Credits);
        game.OpenGallery();
        InAppManager.Visit();
        game.Step(3);
        return game;
    }
}
