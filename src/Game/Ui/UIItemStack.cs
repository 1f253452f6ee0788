namespace Torvane;

/// <summary>An item that says what it is when it is pressed.</summary>
public class UIItemStack : Component
{
    /// <summary>By kind of item: experts, then those of the ranks S, A and B.</summary>
    static readonly TypeRewardAll[][] rewards = [Inventory.typeRewardExpert, Inventory.typeRewardItemS, Inventory.typeRewardItemA, Inventory.typeRewardItemB];

    public int typeItem, idItem;
    public Button btnItem;
    public Image imgFrame, imgItem;
    public Label txtValue;

    public void ClickShowInfoItem(TypeRewardAll item) => UIItemInfo.Show(item);

    protected override void OnWake()
    {
        btnItem = Get<Button>();
        if (typeItem >= 0 && typeItem < rewards.Length)
            btnItem.Clicked += () => ClickShowInfoItem(rewards[typeItem][idItem]);
    }
}
