namespace Torvane;

/// <summary>One of the three difficulties of a level: its sign, and the star that beating it brings.</summary>
public sealed class DifficultyTile : Tile
{
    static readonly (string Picture, string Name)[] kinds = [("map/medium", "btn_medium"), ("map/hard", "btn_hard"), ("map/crazy", "title_crazy_mode")];

    public Icon sign, star;

    DifficultyTile() { }

    public DifficultyTile(int difficulty, Action clicked, float width = 164, float height = 206) : base(width, height, clicked)
    {
        Add(new Icon(kinds[difficulty].Picture, width * 0.74f).At(0, 40).Out(out sign));
        Add(new Label(Text(kinds[difficulty].Name), 26, width: width - 20, height: 36).At(0, -32));
        Add(new Icon("star-empty", 42).At(0, -72).Out(out star));
    }

    /// <param name="passed">How many difficulties are beaten; the next one is open, the others are dim.</param>
    public void Show(int difficulty, int passed, bool isChosen)
    {
        if (isChosen && !Chosen)
            Transform.PunchScale(0.06f, 0.3f, 4).Unscaled();
        Chosen = isChosen;
        star.Set(difficulty < passed ? "star" : "star-empty");
        sign.Tint = Color.White.Fade(difficulty <= passed ? 1 : 0.4f);
    }
}
