/*
 * Takes a match id from a text box and opens that match's summary, staying open itself.
 */
namespace Torvane;

/// <summary>Looks up what a player asks support about: one of his matches, by its id.</summary>
public sealed class UISupport : SingletonPopup<UISupport>
{
    public TextBox inputMatch;

    public static void Show() => Instance.Open();

    public void OnShowMatchSummaryClick()
    {
        // Spaces around a pasted id are cut off, so a field of nothing but spaces counts as empty
        // and brings the error. Whether such a match exists is not checked here.
        if (inputMatch.Text.Trim() is { Length: > 0 } match)
            UIPvpMatchSummary.Show(match);
        else
            InfoPopup.Show("Error", "Please enter a Match ID", true);
    }

    protected override Element Build() => new PopupFrame(Text("btn_support_tools"), 600, 300, OnCloseClick)
    {
        new TextBox(500, Text("btn_matches")).At(0, 30).Out(out inputMatch),
        new SmallButton(Text("title_ok"), OnShowMatchSummaryClick, 220).At(0, -70),
    };

    [GalleryPage("Home/Support")]
    static SceneObject Example() => PopupPages.Page(Show);
}
