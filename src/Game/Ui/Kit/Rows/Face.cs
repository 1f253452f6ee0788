namespace Torvane;

/// <summary>Who somebody is, wherever he is met: his face in its frame, his flag, a green lamp while he is here. Pressed, it leads to his profile.</summary>
public sealed class Face : Button
{
    public Image picture, flag, lamp;

    Face() { }

    /// <param name="avatar">Counts from 1; a number without a picture shows the first.</param>
    /// <param name="frame">A palette of the frame, for his rank.</param>
    public Face(int avatar, float size, string country = null, bool isHere = false, Action clicked = null, string frame = null) : base(size, size, clicked)
    {
        Add(new Image("ui/cell", size, size, palette: frame) { BorderScale = size / 136 });
        Add(new Image(Avatars.PictureOf(avatar), size * 0.88f, size * 0.88f).Out(out picture));
        Add(new Image(FlagManager.GetCountryFlag(country), size * 0.36f, size * 0.36f).Pin(0, 0).At(-size * 0.08f, -size * 0.06f).Hidden(country == null)
            .Out(out flag));
        Add(new Image("ui/battle/dot", size * 0.26f, size * 0.26f, Ink.Green).Pin(1, 1).At(size * 0.06f, size * 0.06f).Hidden(!isHere).Out(out lamp));
        TakesPresses = clicked != null;
    }

    /// <summary>Below it, on a plate, the level of his experience.</summary>
    public Face WithLevel(int userLevel)
    {
        Add(new Image("ui/bar", 44, 26) { new Label($"{userLevel}", 18, Ink.Gold) { Outline = 2 } }.Pin(0.5f, 0).At(0, -10));
        return this;
    }

    /// <summary>The frame for that level: a finer one each 10, up to 140.</summary>
    public static string FrameOf(int userLevel) => userLevel < 10 ? null : $"frame{Math.Min(userLevel / 10, 14)}";

    /// <summary>For a row that is used again: somebody else, whose profile a press opens unless he is the player.</summary>
    public void Show(int avatar, string userId)
    {
        picture.Picture = Avatars.PictureOf(avatar);
        Clicked = () => ItemManager.ShowUserProfile(userId);
        TakesPresses = userId != GAMESTATE.user_id;
    }

    public bool IsHere
    {
        get => lamp.Host.ActiveSelf;
        set => lamp.Host.SetActive(value);
    }
}
