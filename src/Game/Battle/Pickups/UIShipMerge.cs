namespace Torvane;

/// <summary>
/// Two ships become one in flight: who flies one part of a merged ship that he owns turns into it by catching the other
/// part. The display shows both, the missing one dark. What pickups do with it stands in <see cref="BonusController"/>.
/// </summary>
public class UIShipMerge : Component
{
    const int Empty = -1;

    static readonly Look missing = new() { Flash = 0.9f, FlashColor = Color.Hex("#28458C") };

    public static UIShipMerge instance;

    /// <summary>The indexes of the two ships that are collected for a merge; -1 is none.</summary>
    public int[] stakingShip = [Empty, Empty];

    /// <summary>The indexes of the two parts on offer, and the number of the ship that they make; 0 before any offer.</summary>
    public int ship1, ship2, shipMerge;

    public SceneObject uiMerge;
    public Image imgShip1, imgShip2;

    protected override void OnWake() => instance = this;

    /// <summary>Called whenever the player flies another ship: that one counts as collected.</summary>
    public void ShowUIMerge()
    {
        if (!BattleMode.Current.Brings(Belonging.Looks) || BattleMode.Current.HasRunArms || ItemManager.shipTryNow != 0)
            return;
        var flown = PlayerController.Instance.typeBull;
        if (flown >= ItemManager.TOTAL_MINISHIPS || !BonusController.MayMerge)
        {
            shipMerge = 0;
            stakingShip = [Empty, Empty];
            uiMerge?.SetActive(false);
            return;
        }
        if (GetShipMerge(flown) == 0)
            return;
        uiMerge?.SetActive(true);
        if (flown != ship1 && flown != ship2)
            return;
        stakingShip = flown == ship1 ? [ship1, Empty] : [Empty, ship2];
        ShowPart(imgShip1, ship1, flown);
        ShowPart(imgShip2, ship2, flown);
    }

    /// <summary>The ship on offer to who flies this one, else the last one that was, else 0.</summary>
    public int GetShipMerge(int flown)
    {
        for (var merged = SyncDataUtil.MAX_SHIP; merged > 0; merged--)
            if (Player.PartsOf(merged) is var (first, second) && ItemManager.OwnsShip(merged) && (first - 1 == flown || second - 1 == flown))
            {
                if (ItemManager.GetShipUsePvP(merged) != 0)
                    (shipMerge, ship1, ship2) = (merged, first - 1, second - 1);
                break;
            }
        return shipMerge;
    }

    static void ShowPart(Image picture, int ship, int flown)
    {
        if (picture == null)
            return;
        picture.Picture = IconConfig.GetShipSkinSprite(ship + 1, 0);
        picture.Look = ship == flown ? null : missing;
    }

    [Template("Battle/Merge")]
    internal static SceneObject Build()
    {
        var merge = new UIShipMerge();
        return new Sheet("Merge")
        {
            merge,
            new Row(2)
            {
                new Image(Picture.White, 58, 58).Out(out merge.imgShip1),
                new Icon("link", 24, Ink.Cyan),
                new Image(Picture.White, 58, 58).Out(out merge.imgShip2),
            }.Hidden().Out(out merge.uiMerge),
        }.Sized(150, 60).Pin(1, 0).At(-24, 78).Host;
    }
}
