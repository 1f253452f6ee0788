namespace Torvane;

/// <summary>Tells which of several lists was opened, changed, and closed again.</summary>
public class UIDropdown : Component
{
    /// <summary>With the number of the list, and what is chosen in it.</summary>
    public Action<int, int> OnItemClick, OnValueChange;

    /// <summary>With the number of the list.</summary>
    public Action<int> OnClick;
    public int indexID;

    bool isShowItem;

    public Dropdown dropdown => Get<Dropdown>();

    public int value => dropdown.Value;

    /// <summary>Its list is open.</summary>
    public bool IsShowItem
    {
        get => isShowItem;
        set
        {
            isShowItem = value;
            if (!value)
                OnItemClick?.Invoke(indexID, this.value);
        }
    }

    protected override void OnWake()
    {
        dropdown.Changed += value => OnValueChange?.Invoke(indexID, value);
        dropdown.Clicked += () => OnClick?.Invoke(indexID);
    }

    protected override void OnFrame()
    {
        if (isShowItem != dropdown.IsOpen)
            IsShowItem = dropdown.IsOpen;
    }
}
