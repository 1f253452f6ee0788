namespace Torvane;

/// <summary>One of the three difficulties of a level: its sign, and the star that beating it brings, or the stars that it asks for.</summary>
public sealed class DifficultyTile : Tile
{
    static readonly string[] signs = ["map/medium", "map/hard", "map/crazy"], names = ["btn_medium", "btn_hard", "title_crazy_mode"];

    public Icon sign, star, padlock;
    public PriceTag price;

    DifficultyTile() { }

    public DifficultyTile(int difficulty, Action clicked, float width = 184, float height = 132) : base(width, height, clicked)
    {
        Add(new Icon(signs[difficulty], height * 0.58f).At(0, height * 0.13f).Out(out sign));
        Add(new Icon("lock", 40, Ink.Ice).At(0, height * 0.13f).Out(out padlock));
        Add(new Label(NameOf(difficulty), 24, width: width - 20, height: 32).At(0, -height * 0.33f));
        Add(new Icon("star-empty", 38).Pin(1, 1).At(-8, -8).Out(out star));
        Add(new PriceTag("star", 0, 21, Ink.Danger).Pin(1, 1).At(-10, -10).Out(out price));
    }

    public static string SignOf(int difficulty) => signs[difficulty];

    public static string NameOf(int difficulty) => Text(names[difficulty]);

    /// <param name="passed">How many difficulties are beaten; the next one is open.</param>
    /// <param name="stars">What the player still has to collect for it, or 0.</param>
    public void Show(int difficulty, int passed, bool isChosen, int stars = 0)
    {
        if (isChosen && !Chosen)
            Transform.PunchScale(0.06f, 0.3f, 4).Unscaled();
        Chosen = isChosen;
        star.Set(difficulty < passed ? "star" : "star-empty");
        var isClosed = difficulty > passed || stars > 0;
        padlock.Host.SetActive(isClosed);
        sign.Tint = Color.White.Fade(isClosed ? 0.35f : 1);
        star.Host.SetActive(stars == 0);
        price.Host.SetActive(stars > 0);
        price.Set(stars);
    }
}
