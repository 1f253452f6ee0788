namespace Torvane;

/// <summary>Names and their waves beside the field, line by line.</summary>
public sealed class SurvivalBoard : Image
{
    const float Wide = 262, High = 30, Edge = 15, Side = 22;

    readonly (Label Name, Label Wave)[] rows;

    SurvivalBoard() { }

    public SurvivalBoard(int lines) : base("ui/glass", Wide, High * lines + Edge * 2)
    {
        rows = new (Label, Label)[lines];
        for (var i = 0; i < lines; i++)
        {
            var y = -Edge - i * High;
            rows[i] = (new("", 21, null, Wide - 2 * Side - 40, High, Align.Left) { Outline = 2, Rich = false },
                new("", 22, null, 40, High, Align.Right) { Outline = 2 });
            Add(rows[i].Name.Pin(0, 1).At(Side, y));
            Add(rows[i].Wave.Pin(1, 1).At(-Side, y));
        }
    }

    /// <summary>Somebody with his wave; nobody leaves the line empty. Who is out is dim.</summary>
    /// <param name="place">0 for none.</param>
    public void Show(int line, PvPSurvivalUser user, int place = 0)
    {
        Write(line, user == null ? "" : Text(() => (place > 0 ? $"{place}. " : "") + UISurvivalGame.FormatName(user.name)),
            user is { dead: true } ? Ink.Dim : user != null && SurvivalManager.IsMe(user) ? Ink.Gold : Ink.White);
        rows[line].Wave.Text = user == null ? "" : UISurvivalGame.FormatWave(user.wave);
    }

    public void Write(int line, string text, Color ink) => (rows[line].Name.Text, rows[line].Name.Tint, rows[line].Wave.Tint) = (text, ink, ink);
}
