namespace Torvane;

/// <summary>The boosters to take into a battle. Closed without a battle, it gives back what was paid for one.</summary>
public partial class DialogItemManager : Component
{
    /// <summary>A battle begins with what was chosen.</summary>
    public static bool check;

    public SpriteRenderer life, powerUp, superPower, boom, shied;
    public ImageChange spaceShip;
    public bool checkShow;

    protected override void OnEnabled()
    {
        check = false;
        checkShow = true;
        UpdateValueItem();
    }

    protected override void OnDisabled()
    {
        if (check)
            return;
        foreach (var item in new[] { life, powerUp, superPower, boom, shied })
            item.Transform.Parent.Host.Get<ImageChange>().ChangeImage(0);
        BattleFare.GiveBack();
        Sortie.Renew();
    }

    /// <summary>Each of the great boosters is free without end from a VIP level on.</summary>
    public void UpdateValueItem()
    {
        Write(boom, ItemManager.numBoom, 6);
        Write(shied, ItemManager.numShield, 7);
        Write(superPower, ItemManager.numSuper, 8);
        Write(life, ItemManager.numLife, 9);
        Write(powerUp, ItemManager.numPower, int.MaxValue);
        spaceShip.ChangeImage(0);
        spaceShip.Transform.Parent.Host.Get<ImageChange>().ChangeImage(0);
        ItemManager.startShip = 0;
    }

    static void Write(SpriteRenderer item, int count, int vip) =>
        item.Host.InChildren<Label>(inactive: true).Text = ItemManager.vip > vip ? Text("title_unlimit") : "X" + count;
}
