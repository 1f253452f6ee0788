namespace Torvane;

/// <summary>For developers: a button that opens a list of what they may do on a screen.</summary>
static class TestList
{
    /// <summary>Without the developers' panel there is none.</summary>
    public static Sheet Of(params (string Name, Action Do)[] tests) => Of(tests, out _, out _);

    /// <param name="number">The one that some of them work with.</param>
    public static Sheet Of((string Name, Action Do)[] tests, out SceneObject list, out TextBox number)
    {
        (list, number) = (null, null);
        if (WKDebugHotkey.instance == null)
            return null;
        var buttons = new ScrollView(520, 900);
        foreach (var (name, run) in tests)
            buttons.Add(new SmallButton(name, run, 500));
        var sheet = new Sheet("List", dark: 0.8f) { new TextBox(500, "N").At(0, 500).Out(out number), buttons }.Hidden().Out(out list);
        var opened = list;
        void Turn() => opened.SetActive(!opened.ActiveSelf);
        sheet.Add(new CloseButton(Turn).At(310, 500));
        return new("Tests") { new SmallButton("TESTS", Turn, 120, "dark").Pin(0.5f, 1).At(0, -100), sheet };
    }
}
