/*
 * Dresses the base dropdown as a pill: the constructor builds the closed control with its caption
 * and arrow, then hands the base List and Option as the makers of the opened list and its rows.
 */
namespace Torvane;

/// <summary>One of several options, from a list that opens below it.</summary>
public sealed class Selector : Dropdown
{
    Selector() { }

    public Selector(float width, string[] options, int value = 0, Action<int> changed = null) : base(width, 64, options, value, changed)
    {
        Host.Add(new Image { Picture = Atlas.Load("ui/pill"), Kind = ImageKind.Sliced, BorderScale = 64 / 56f });
        // Of the 90 left out, 22 lie at the left and 68 at the right, where the arrow takes 34 +
        // 14 = 48.
        Add(new Label("", 26, width: width - 90, height: 44, align: Align.Left).Pin(0, 0.5f).At(22, 0).Out(out Caption));
        Add(new Icon("down", 34, Ink.Cyan).Pin(1, 0.5f).At(-14, 0));
        MakeList = List;
        MakeRow = Option;
    }

    static LayoutGroup List(float width)
    {
        var list = new Column(0, width) { Stretch = true, Padding = new(10) };
        list.Host.Add(new Image { Picture = Atlas.Load("ui/bubble"), Kind = ImageKind.Sliced, Overhang = 10 });
        return list;
    }

    static Button Option(string text, bool chosen)
    {
        var row = new Button(100, 58);
        row.Add(new Label(text, 26, chosen ? Ink.Gold : Ink.Ice, 10, 44).Fill(16, 6, 16, 6));
        return row;
    }
}
