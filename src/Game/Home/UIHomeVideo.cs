/*
 * Shows the picture that the config names in a popup. IsDue tells whether it is still to come in
 * this run; the public Show notes it as shown and passes it to the private one, which marks the
 * run, fills the popup and opens it.
 */
namespace Torvane;

/// <summary>What the makers show on the home screen, once a run. A still picture stands where a phone plays a video.</summary>
public class UIHomeVideo : SingletonPopup<UIHomeVideo>
{
    public static bool isVideoPlayed;

    public Image displayImage;
    public Label txtName;

    PopupFrame frame;

    /// <summary>
    /// An empty name in the config means that there is nothing to show.
    /// </summary>
    public static bool IsDue => !isVideoPlayed && UpdateProfileBehaviour.config.homeVideo != "";

    public static void Show()
    {
        var picture = UpdateProfileBehaviour.config.homeVideo;
        Stored.Note(SocialVoteManager.Shown, picture);
        Show(picture);
    }

    static void Show(string picture)
    {
        isVideoPlayed = true;
        var ui = Instance;
        ui.displayImage.Picture = Atlas.Load(picture);
        // Only a picture that is also in the vote gets that title and the portrait's name;
        // otherwise the title stays "btn_news".
        if (SocialVoteManager.data.items.Find(item => item.url == picture) is { } portrait)
            (ui.frame.title.Text, ui.txtName.Text) = (Text("vote_name"), portrait.des);
        ui.Open();
    }

    public void OnClickClose() => Hide();

    internal override Button EnterButton => frame.close;

    protected override Element Build() => new PopupFrame(Text("btn_news"), 640, 940, OnClickClose)
    {
        new Image("vote/aurora-carrying-a-lantern", 560, 784).At(0, -6).Out(out displayImage),
        new Label("", 27, Ink.Gold, 560, 40).At(0, -428).Out(out txtName),
    }.Out(out frame);

    [GalleryPage("Home/A picture of the makers")]
    static SceneObject Example() => PopupPages.Page(static () => Show("vote/first-light"));
}
