/*
 * Presses Enter and Escape on the pages that Explore reaches, and gathers as faults whatever
 * spends credit or crystals unasked, reaches a page below, or leaves no way back. Each key
 * sequence starts with a fresh walk to the page, then Hit presses, Calm lets the game come to
 * rest, and the balances are compared. LeadsBack comes last because it leaves the page. The faults
 * are reported together at the end.
 */
using Torvane.ZELPlugins;

namespace Torvane.Tests;

// What Enter and Escape do on each page.
public sealed partial class ThoroughPlayerTests
{
    const int Quick = 5; // frames between two presses of an impatient player

    [Theory, Trait("Category", "Long"), InlineData(15), InlineData(60), InlineData(160)]
    public void Keys_spend_no_credit_and_no_crystals_and_there_is_always_a_way_back(int level)
    {
        Credit.Have(100_000);
        Begin(level, new(2027, 2, 24, 12, 0, 0), hasFought: true);
        var pressed = new HashSet<string>(); // where the buttons lie
        var heard = Button.AnyClicked;
        // Notes the type of popup a button lies on, or an empty name if it lies on none. The
        // handler found before is put back at the end.
        Button.AnyClicked += button => pressed.Add($"{button.InParents<BasePopup>().OrNull()?.GetType().Name}");
        Explore(Press, way =>
        {
            var (from, isAsked) = (Page, DialogConfirm.hasInstance); // then a click on the price came before
            foreach (var (keys, pause) in new (Key[], int)[]
            {
                ([Key.Enter], 0), ([Key.Enter, Key.Enter], Quick), ([Key.Enter, Key.Enter, Key.Enter, Key.Enter], 60), ([Key.Escape], 0), ([Key.Escape, Key.Escape], Quick),
            })
            {
                if (!GoTo(way) || Page != from)
                    return; // it comes only once
                // Balances are read after the walk, so that what the way itself costs is not
                // blamed on the keys.
                var (name, credit, crystals) = ($"{from}, {string.Join(' ', keys)}{(pause == Quick ? " at once" : "")}", InAppManager.Credit, GoldInapp.crystal);
                pressed.Clear();
                foreach (var key in keys)
                    Hit(key, pause);
                Calm();
                if (!isAsked && (InAppManager.Credit < credit || GoldInapp.crystal < crystals))
                    faults.Add($"{name}: spends {credit - InAppManager.Credit} credit, {crystals - GoldInapp.crystal} crystals");
                // A set of popups, so two presses on one page count once. Two entries mean that
                // the second key went through to another page.
                if (pause == Quick && pressed.Count > 1)
                    faults.Add($"{name}: presses {string.Join(" and what lies below, ", pressed)}");
                if (!LeadsBack())
                    faults.Add($"{name}: no way back from {Page}");
            }
        });
        Button.AnyClicked = heard;
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    void Hit(Key key, int pause)
    {
        Input.PressKey(key);
        game.Step(3);
        Input.ReleaseKey(key);
        game.Step(pause);
    }

    void Calm()
    {
        // A full second first, as a change of scene may not have begun yet; then up to 5 more
        // until it is over.
        game.Run(1);
        game.RunUntil(static () => !WaitScene.IsLeaving && !UIWating.hasInstance, 5);
    }

    /// <summary>With Escape alone. A battle has a pause, and its own tests.</summary>
    bool LeadsBack()
    {
        const int Most = 15;
        for (var press = 0; press < Most; press++)
        {
            // Looked at before each press, so a page that already is the bare home screen needs no
            // Escape.
            if (IsInBattle || Window.Closing || Scenes.Current == "Home" && !CardPage.IsOpen && Popups.popupStacks.Count == 0)
                return true;
            Hit(Key.Escape, 1);
            Calm();
        }
        return false;
    }
}
