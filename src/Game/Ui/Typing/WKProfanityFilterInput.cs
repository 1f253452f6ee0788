namespace Torvane;

/// <summary>Keeps offensive words out of an input field: when the player has written, they are masked, or all that he wrote is taken away.</summary>
public class WKProfanityFilterInput : Component
{
    public bool maskBadWords = true, clearBadWords;

    protected override void OnWake()
    {
        var inputField = Get<InputField>();
        inputField.Ended += text => inputField.Text = Clean(text);
    }

    string Clean(string text)
    {
        if (maskBadWords)
            return WKProfanityFilter.Parse(text);
        return clearBadWords && !WKProfanityFilter.Check(text, true) ? "" : text;
    }
}
