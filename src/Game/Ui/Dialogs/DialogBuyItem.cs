/*
 * Shows an offer by sliding to height 0 and hides it by jumping back to the place remembered at
 * the start. Show stores both actions and starts the slide; either button runs its action and then
 * hides the dialog.
 */
namespace Torvane;

/// <summary>Slides in and asks whether to buy a thing for gold.</summary>
public partial class DialogBuyItem : Singleton<DialogBuyItem>
{
    const float SlideTime = 0.3f;

    public ImageChange images;
    public Label goldText;
    public Action YesAction, NoAction;
    public Vector2 savePosition;
    public bool checkShow;

    Tween slide;

    /// <summary>
    /// Must run before the first Hide, which puts the dialog back here.
    /// </summary>
    protected override void OnBegin() => savePosition = Transform.Position;

    public void Show(int item, int gold, Action OnYesAction, Action OnNoAction = null)
    {
        checkShow = true;
        // A slide still under way would otherwise go on moving the dialog along with the new one.
        slide.Stop();
        slide = Transform.MoveYTo(0, SlideTime).With(Ease.OutQuad);
        (YesAction, NoAction) = (OnYesAction, OnNoAction);
        images.ChangeImage(item);
        goldText.Text = Grouped(gold);
    }

    public void OnClickYes()
    {
        // The action runs while the dialog still stands, and Hide comes after it.
        YesAction?.Invoke();
        Hide();
    }

    public void OnClickNo()
    {
        NoAction?.Invoke();
        Hide();
    }

    public void Hide()
    {
        slide.Stop();
        Transform.Position = savePosition;
        checkShow = false;
    }
}
