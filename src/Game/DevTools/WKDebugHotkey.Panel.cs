/*
 * Builds the developers' panel when it is first opened, then only shows and hides it. Build
 * collects all methods marked with TestsAttribute and makes a button for each test they return. A
 * click runs the test and then Refresh, which asks the methods again for their names, since a name
 * can carry the present state of its switch. Tests read what was typed through Word and Number.
 */
using System.Globalization;

namespace Torvane;

// What the panel looks like: a line to type in, and below it all tests, subject by subject.
public partial class WKDebugHotkey
{
    const Key Opener = Key.F1;
    const float Width = 660, High = 980, Gap = 10;
    const int Columns = 2;

    /// <summary>
    /// Keeps the method and a place in its array, not the test itself, so each method must return
    /// its tests in the same order and number every time.
    /// </summary>
    readonly List<(SmallButton Button, Func<(string Name, Action Do)[]> Tests, int Place)> buttons = [];
    SceneObject panel;
    TextBox word;

    public bool isShown => panel != null && panel.ActiveSelf;

    /// <summary>What stands in its line.</summary>
    public static string Word => instance.word?.Text.Trim() ?? "";

    /// <summary>The same as a number; 0 for none.</summary>
    public static int Number => int.TryParse(Word, CultureInfo.InvariantCulture, out var number) ? number : 0;

    protected override void OnFrame()
    {
        if (Input.Down(Opener))
            Turn();
    }

    public void Turn()
    {
        // Until this first build there is no text box either, and Word gives an empty text.
        if (panel == null)
            Build();
        else
            panel.SetActive(!panel.ActiveSelf);
        Refresh();
    }

    [GalleryPage("Foundation/Developers' panel")]
    static SceneObject Example()
    {
        var panel = new WKDebugHotkey();
        panel.After(0.1f, panel.Turn);
        return new("Developers") { panel };
    }

    void Build()
    {
        var list = new ScrollView(Width, High, gap: Gap);
        foreach (var subject in Marked.Methods<TestsAttribute>().OrderBy(static found => found.Mark.Subject, StringComparer.Ordinal))
        {
            var tests = subject.Method.CreateDelegate<Func<(string Name, Action Do)[]>>();
            // Two columns share the width: (660 - 10) / 2 - 10 makes each cell 315 wide.
            var grid = new Grid(new((Width - Gap) / Columns - Gap, 60), Gap, Columns);
            for (var place = 0; place < tests().Length; place++)
            {
                // The loop has one place variable for all its closures, so each button needs its
                // own copy; otherwise every click would index past the end of the array.
                var (own, button) = (place, new SmallButton("", null, (Width - Gap) / Columns - Gap));
                button.Clicked = () =>
                {
                    tests()[own].Do();
                    Refresh();
                };
                buttons.Add((button, tests, place));
                grid.Add(button);
            }
            grid.Rebuild();
            list.Add(new SectionHeader(subject.Mark.Subject, Width - 40));
            list.Add(grid);
        }
        panel = new Canvas("Tests", order: 900)
        {
            new Sheet("Panel", dark: 0.9f)
            {
                new TextBox(480, "N").Pin(0.5f, 1).At(-70, -110).Out(out word),
                new CloseButton(Turn).Pin(0.5f, 1).At(270, -110),
                list.Pin(0.5f, 0).At(0, 96),
            },
        }.Host;
        panel.Transform.SetParent(Transform);
    }

    void Refresh()
    {
        foreach (var (button, tests, place) in buttons)
            button.Text = tests()[place].Name;
    }
}
