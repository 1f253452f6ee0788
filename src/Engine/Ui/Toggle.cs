namespace Torvane.Engine;

/// <summary>A button that stays on or off. In a <see cref="ToggleGroup"/> switching one on switches the others off.</summary>
public class Toggle : Button
{
    public Action<bool> Changed;

    /// <summary>Shown while it is on, and while it is off.</summary>
    public SceneObject Mark, OffMark;

    public ToggleGroup Choice;

    bool isOn;

    public Toggle() { }

    public Toggle(float width, float height, bool on = false, Action<bool> changed = null) : base(width, height)
    {
        isOn = on;
        Changed = changed;
    }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (Turn(value, quietly: Copier.Busy) && !Copier.Busy)
                Changed?.Invoke(isOn);
        }
    }

    /// <summary>Switches it without telling anybody.</summary>
    public void SetQuietly(bool on) => Turn(on, quietly: true);

    /// <summary>Brings the look in line with the state.</summary>
    protected virtual void Show(bool on)
    {
        Mark?.SetActive(on);
        OffMark?.SetActive(!on);
    }

    protected override void OnClick()
    {
        if (!isOn || Choice is null)
            IsOn = !isOn;
        base.OnClick();
    }

    protected internal override void OnWake()
    {
        Choice ??= InParents<ToggleGroup>();
        Choice?.Join(this);
        Show(isOn);
    }

    protected internal override void OnDestroyed() => Choice?.Leave(this);

    bool Turn(bool on, bool quietly = false)
    {
        if (isOn == on)
            return false;
        isOn = on;
        Show(on);
        if (on)
            Choice?.SwitchOffOthers(this, quietly);
        return true;
    }
}
