namespace Torvane;

/// <summary>
/// Explains something in a dialog when the button beside it is pressed: <c>new IconButton("info") { new WKShowDetails { key = "msg_pass_rules" } }</c>.
/// </summary>
public class WKShowDetails : Component
{
    /// <summary>The key of the text.</summary>
    public string key;
    public Align textAnchor = Align.Center;
    public int fontSize = 25;
    public float lineSpacing = 1.7f;

    protected override void OnWake()
    {
        if (Get<Button>() is { } button)
            button.Clicked += Show;
    }

    public void Show() => DialogConfirm.Show(Text(key), title: Text("txt_title_detail"), align: textAnchor, fontSize: fontSize, lineSpacing: lineSpacing);
}
