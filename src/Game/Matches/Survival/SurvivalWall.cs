/*
 * Shows the players of a room as a grid of faces, sized to fit a fixed width and the height it is
 * given. The constructor makes every face once and leaves it empty; the public Show then only
 * refills them, so it can be called again whenever the room changes.
 */
namespace Torvane;

/// <summary>All who are in a room, face beside face. Empty places are dark.</summary>
public sealed class SurvivalWall : Grid
{
    const float Width = 670;

    readonly Face[] faces;

    SurvivalWall() : base(default, 0, 1) { }

    /// <param name="size">30 or 100.</param>
    public SurvivalWall(int size, float high) : base(new(CellOf(size, high)), GapOf(size), ColumnsOf(size))
    {
        faces = [.. Enumerable.Range(0, size).Select(_ => new Face(1, CellOf(size, high)))];
        foreach (var face in faces)
        {
            Add(face);
            Show(face, 0);
        }
    }

    /// <summary>A press leads to whoever it is, unless it is the player.</summary>
    public void Show(IReadOnlyList<PvPSurvivalUser> users, int count)
    {
        for (var i = 0; i < faces.Length; i++)
        {
            var user = i < count ? users.ElementAtOrDefault(i) : null;
            // An avatar below 1 is raised to 1, because 0 would make a taken place look empty.
            Show(faces[i], user == null ? 0 : Math.Max(1, user.Avatar));
            faces[i].TakesPresses = user?.id != null && !SurvivalManager.IsMe(user);
            faces[i].Clicked = () => ItemManager.ShowUserProfile(user.id);
        }
    }

    /// <summary>0 is nobody.</summary>
    static void Show(Face face, int avatar)
    {
        // Only a face that was empty until now pops, so a refresh does not set the whole wall
        // moving.
        if (avatar > 0 && !face.picture.Host.ActiveSelf && face.Host.Active)
            face.Transform.PunchScale(0.25f, 0.3f, 4);
        face.picture.Host.SetActive(avatar > 0);
        if (avatar > 0)
            face.picture.Picture = Avatars.PictureOf(avatar);
    }

    static int ColumnsOf(int size) => size > 30 ? 10 : 6;

    static float GapOf(int size) => size > 30 ? 6 : 10;

    static float CellOf(int size, float high)
    {
        var (columns, gap) = (ColumnsOf(size), GapOf(size));
        var lines = size / columns;
        // The tighter direction decides. For 30 players the width allows (670 - 50) / 6, about
        // 103; with a height of 440 the five lines allow only 80.
        return MathF.Min((Width - (columns - 1) * gap) / columns, (high - (lines - 1) * gap) / lines);
    }
}
