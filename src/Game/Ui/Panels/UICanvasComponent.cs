namespace Torvane;

/// <summary>A part of a <see cref="UICanvas"/> that hears when the panel comes and goes, and hands out what it holds by its number.</summary>
public abstract class UICanvasComponent : Component
{
    /// <summary>Nothing where the number leads nowhere or to something else.</summary>
    public virtual T Get<T>(int index) where T : class => null;

    public virtual void Show() { }

    public virtual void Hide() { }
}

public class UIButtonsCanvasComponent : UICanvasComponent
{
    public UIButton[] UIButtons = [];

    public override T Get<T>(int index) => UIButtons.ElementAtOrDefault(index) as T;
}

public class UITextsCanvasComponent : UICanvasComponent
{
    public Label[] Texts = [];

    public override T Get<T>(int index) => Texts.ElementAtOrDefault(index) as T;
}

public class UIItemsCanvasComponent : UICanvasComponent
{
    public UIItem[] UIItems = [];

    public override T Get<T>(int index) => UIItems.ElementAtOrDefault(index) as T;

    /// <summary>Shows one thing in each cell, and hides the cells that are left.</summary>
    public void Set(IReadOnlyList<UIItemData> datas) => UIItem.Fill(UIItems, datas);
}

/// <summary>While the panel is open, the back key closes it before it leaves the screen.</summary>
public class UIEventPopupCanvasComponent : UICanvasComponent
{
    public Action CloseAction;

    /// <summary>The screen's: its back key runs the last one.</summary>
    public List<Action> CloseActions;

    Action currentCloseAction;

    public override void Show()
    {
        if (currentCloseAction == null)
            CloseActions.Add(currentCloseAction = () => CloseAction());
    }

    public override void Hide()
    {
        CloseActions.Remove(currentCloseAction);
        currentCloseAction = null;
    }

    /// <summary>The screen may go while the panel is open.</summary>
    protected override void OnDisabled() => Hide();
}
