namespace Torvane;

/// <summary>
/// A panel of a screen that comes and goes with motions. Unlike a popup it lies where the screen has put it, and the screen says when: <see cref="OnInit"/>
/// once, then <see cref="Show"/> and <see cref="Hide"/>. Motions and parts are the components beside it.
/// </summary>
public class UICanvas : Component
{
    public record Propertys(bool SetActiveByAnim = true);

    public Propertys Data = new();

    /// <summary>The animations beside it, from <see cref="OnInit"/> on.</summary>
    public UIAnim[] Anims = [];
    public UICanvasComponent[] CanvasComponents = [];

    /// <summary>Hides it, where there is one.</summary>
    public Button closeButton;

    int longestHideAnimId;
    float longestHideAnimTime;

    public RectTransform RectTF => (RectTransform)Transform;

    public virtual void OnInit()
    {
        (Anims, CanvasComponents) = ([.. Host.Components.OfType<UIAnim>()], [.. Host.Components.OfType<UICanvasComponent>()]);
        foreach (var anim in Anims)
        {
            anim.OnAnimEnter += OnAnimEnter;
            anim.OnAnimExit += OnAnimExit;
            if (anim.Datas.FirstOrDefault(static data => data.Id == UIAnim.ANIM.HIDE) is { } hide && hide.Time > longestHideAnimTime)
                (longestHideAnimId, longestHideAnimTime) = (anim.id, hide.Time);
        }
        if (closeButton != null)
            closeButton.Clicked += Hide;
    }

    public virtual void Show()
    {
        foreach (var anim in Anims)
            anim.Play(UIAnim.ANIM.SHOW);
        foreach (var part in CanvasComponents)
            part.Show();
    }

    /// <summary>Brings what it shows up to date.</summary>
    public virtual void UpdateUI() { }

    public virtual void Hide()
    {
        foreach (var anim in Anims)
            anim.Play(UIAnim.ANIM.HIDE);
        foreach (var part in CanvasComponents)
            part.Hide();
    }

    public virtual void SetAnchorPosition(Vector2 position) => RectTF.AnchoredPosition = position;

    public virtual T GetCanvasComponent<T>() where T : class => Get<T>();

    protected virtual void OnAnimEnter(int id, UIAnim.ANIM anim)
    {
        if (Data.SetActiveByAnim)
            Host.SetActive(true);
    }

    protected virtual void OnAnimExit(int id, UIAnim.ANIM anim)
    {
        if (Data.SetActiveByAnim && anim == UIAnim.ANIM.HIDE && id == longestHideAnimId)
            Host.SetActive(false);
    }
}
