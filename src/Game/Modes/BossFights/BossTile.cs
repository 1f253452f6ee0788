namespace Torvane;

/// <summary>One of the three difficulties at which a boss can be fought again: its star, its crystals, and how long it still rests.</summary>
public sealed class BossTile : Tile
{
    public const float Width = 204, Height = 206;

    public Icon star, crystal, bonus;
    public Label crystals, chance, wait;
    public Image cover;
    public Row prize;

    BossTile() { }

    public BossTile(string name, string sign, Action clicked) : base(Width, Height, clicked)
    {
        Add(new Icon(sign, 84).At(0, 44));
        Add(new Label(Text(name), 28, width: Width - 20, height: 38).At(0, -22));
        Add(new Icon("star-empty", 44).Pin(1, 1).At(-8, -8).Out(out star));
        Add(new Row(8) { new Icon("crystal", 30).Out(out crystal), new Label("", 24, Ink.Ice).Out(out crystals), new Label("", 20, Ink.Dim).Out(out chance), new Icon("up", 26, Ink.Green).Out(out bonus) }.At(0, -68).Out(out prize));
        Add(new Image("ui/well", Width - 16, 56) { new Row(8) { new Icon(RewardVideo.Sign, 34), new Label("", 24, Ink.Ice).Out(out wait) } }.Pin(0.5f, 0).At(0, 8).Hidden().Out(out cover));
    }

    /// <param name="most">The crystals that there are; who has them all hurts this boss more.</param>
    /// <param name="percent">The chance that a victory brings the next one.</param>
    public void Show(bool hasStar, int collected, int most, int percent)
    {
        star.Set(hasStar ? "star" : "star-empty");
        crystals.Text = $"{Math.Min(collected, most)}/{most}";
        crystals.Tint = collected >= most ? Ink.Green : Ink.Ice;
        chance.Text = $"{percent}%";
        chance.Host.SetActive(collected < most);
        bonus.Host.SetActive(collected >= most);
    }

    /// <summary>A boss that was beaten rests, unless the player sees a video.</summary>
    public void ShowWait(TimeSpan left)
    {
        var isResting = left > TimeSpan.Zero;
        cover.Host.SetActive(isResting);
        prize.Host.SetActive(!isResting);
        if (isResting)
            wait.Text = $"{left.Minutes:00}:{left.Seconds:00}";
    }
}
