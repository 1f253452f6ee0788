namespace Torvane;

/// <summary>What the makers show on the home screen, once a run. A still picture stands where a phone plays a video.</summary>
public class UIHomeVideo : SingletonPopup<UIHomeVideo>
{
    public static bool isVideoPlayed;

    public Image displayImage;

    public static bool IsDue => !isVideoPlayed && UpdateProfileBehaviour.config.homeVideo != "";

    public static void Show() => Show(UpdateProfileBehaviour.config.homeVideo);

    static void Show(string picture)
    {
        isVideoPlayed = true;
        var ui = Instance;
        ui.displayImage.Picture = Atlas.Load(picture);
        ui.Open();
    }

    public void OnClickClose() => Hide();

    protected override Element Build() => new PopupFrame(Text("btn_news"), 640, 920, OnClickClose) { new Image("vote/aurora-carrying-a-lantern", 560, 784).At(0, -20).Out(out displayImage) };

    [GalleryPage("Home/A picture of the makers")]
    static SceneObject Example() => PopupPages.Page(static () => Show("vote/first-light"));
}
