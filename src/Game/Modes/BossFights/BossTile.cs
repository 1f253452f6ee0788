namespace Torvane;

/// <summary>One of the three difficulties at which a boss can be fought again: its star, its crystals, and the button that begins the fight.</summary>
public sealed class BossTile : Tile
{
    public const float Width = 204, Height = 206;

    public Icon star, crystal, bonus;
    public Label crystals, chance;
    public SmallButton play;

    BossTile() { }

    public BossTile(string name, string sign, Action clicked) : base(Width, Height)
    {
        Add(new Icon(sign, 62).At(0, 66));
        Add(new Label(Text(name), 26, width: Width - 20, height: 34).At(0, 19));
        Add(new Icon("star-empty", 44).Pin(1, 1).At(-8, -8).Out(out star));
        Add(new Row(8) { new Icon("crystal", 28).Out(out crystal), new Label("", 23, Ink.Ice).Out(out crystals), new Label("", 19, Ink.Dim).Out(out chance), new Icon("up", 24, Ink.Green).Out(out bonus) }.At(0, -14));
        Add(new SmallButton("", clicked, Width - 20, icon: "energy").Pin(0.5f, 0).At(0, 10).Out(out play));
    }

    /// <param name="most">The crystals that there are; who has them all hurts this boss more.</param>
    /// <param name="percent">The chance that a victory brings the next one.</param>
    public void Show(bool hasStar, int collected, int most, int percent)
    {
        star.Set(hasStar ? "star" : "star-empty");
        crystals.Text = $"{Math.Min(collected, most)}/{most}";
        crystals.Tint = collected >= most ? Ink.Green : Ink.Ice;
        chance.Text = $"{percent}%";
        chance.Tint = WKEncryptedData.GetInt("Crystal_Subcription") == 1 ? Ink.Danger : Ink.Dim;
        chance.Host.SetActive(collected < most);
        bonus.Host.SetActive(collected >= most);
    }

    /// <summary>A boss that was beaten rests, unless the player sees a video.</summary>
    public void ShowWait(TimeSpan left)
    {
        var isResting = left > TimeSpan.Zero;
        play.icon.Set(isResting ? RewardVideo.Sign : "energy");
        play.Text = isResting ? $"{left.Minutes:00}:{left.Seconds:00}" : $"{ItemManager.costEnergyCampaign}";
    }
}
