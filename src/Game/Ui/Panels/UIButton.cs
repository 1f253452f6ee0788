namespace Torvane;

/// <summary>
/// Gives a button of the kit four states, and tells its number with each press.
/// What it looks like in each state say the <see cref="UIButtonComponent"/>s beside it.
/// </summary>
public class UIButton : Component
{
    public enum STATE { DISABLE, OPENING, SELECTING, CLOSING }

    public Action<int> OnClick;
    public int indexID;
    public STATE state;

    public Button button => Get<Button>();

    public Label textButton { get => field ??= InChildren<Label>(inactive: true); set; }

    public virtual void SetData(string text)
    {
        if (textButton != null)
            textButton.Text = text;
    }

    public virtual void SetState(STATE state)
    {
        this.state = state;
        foreach (var look in Host.Components.OfType<UIButtonComponent>())
            look.SetState(state);
    }

    public virtual void SetInteractable(bool interactable) => button.Interactable = interactable;

    public virtual T GetButtonComponent<T>() where T : UIButtonComponent => Get<T>();

    protected override void OnWake() => button.Clicked += Click;

    protected virtual void Click() => OnClick?.Invoke(indexID);
}
