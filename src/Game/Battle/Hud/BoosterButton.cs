using System.Globalization;

namespace Torvane;

/// <summary>A booster in a ring of its colour: how many uses are left, and in matches how long until the next.</summary>
public sealed class BoosterButton : Button
{
    public Icon icon;
    public Image ring;
    public WKProgressBar cooldown;
    public Label uses, txtCooldown;

    /// <summary>Sets it off without the pointer, which flies the ship.</summary>
    public Key key;

    int secondsShown;

    BoosterButton() { }

    public BoosterButton(string sign, Color ink, Key key, float size = 88, Action clicked = null) : base(size, size, clicked)
    {
        this.key = key;
        Add(new Image("ui/battle/booster", size, size));
        Add(new Image("ui/battle/ring", size, size, ink).Out(out ring));
        Add(new Icon(sign, size * 0.54f).Out(out icon));
        cooldown = new();
        Add(new Image("ui/battle/booster", size, size, Ink.Deep.Fade(0.8f))
        {
            cooldown,
            new Label("", size * 0.4f) { Outline = 3 }.Out(out txtCooldown),
        }.Hidden().Out(out cooldown.imgFill));
        cooldown.imgFill.Kind = ImageKind.Filled;
        cooldown.imgFill.Fill = FillKind.Radial360;
        Add(new Image("ui/battle/dot", size * 0.38f, size * 0.38f, ink) { new Label("1", size * 0.23f, Ink.Deep).Out(out uses) }.Pin(1, 1).At(3, 3));
        var bar = new Image("ui/bar", 0, size * 0.28f);
        var cap = new Row(0) { new Label(NameOf(key), size * 0.2f, Ink.Ice) };
        cap.Placed = () => bar.Rect.Width = cap.Rect.Width + 18; // as wide as the name, in each language
        bar.Add(cap);
        cap.Rebuild();
        Add(bar.Pin(0.5f, 0).At(0, -size * 0.1f));
    }

    /// <summary>As it stands on the key.</summary>
    public static string NameOf(Key key) => key switch
    {
        >= Key.D0 and <= Key.D9 => $"{key - Key.D0}",
        Key.Space => Text("key_space"),
        _ => key.ToString().ToUpperInvariant(),
    };

    /// <summary>For what can be done as often as one likes. Nobody else watches over its key.</summary>
    public BoosterButton WithKey()
    {
        Host.Add(new KeyOf { button = this });
        uses.Transform.Parent.Host.SetActive(false);
        return this;
    }

    sealed class KeyOf : Component
    {
        public BoosterButton button;

        protected override void OnFrame()
        {
            if (Time.Scale > 0 && Input.Down(button.key))
                button.Click();
        }
    }

    public void Show(bool isCarried, Picture[] pictures, int kind, int usesLeft)
    {
        Host.SetActive(isCarried);
        if (!isCarried)
            return;
        icon.Picture = pictures.ElementAtOrDefault(kind) ?? icon.Picture;
        uses.Text = Math.Max(usesLeft, 0).ToString(CultureInfo.InvariantCulture);
    }

    public void ShowCooldown(int seconds, float share)
    {
        cooldown.Host.SetActive(seconds >= 1);
        if (seconds < 1)
            return;
        cooldown.progress = share;
        if (seconds != secondsShown)
            txtCooldown.Text = seconds.ToString(CultureInfo.InvariantCulture);
        secondsShown = seconds;
    }
}
