namespace Torvane;

/// <summary>Explains something in a dialog: <c>new IconButton("info", details.Show)</c>.</summary>
public class WKShowDetails : Component
{
    /// <summary>Of the text.</summary>
    public string key;
    public Align textAnchor = Align.Center;
    public int fontSize = 25;
    public float lineSpacing = 1.7f;

    public void Show() => DialogConfirm.Show(Text(key), title: Text("txt_title_detail"), align: textAnchor, fontSize: fontSize, lineSpacing: lineSpacing);
}
