/*
 * Lists the chests of one nest with their contents, the points they need and whether they are
 * claimed. Show stores the nest in a static field and opens the popup; Build and ClickClaim read
 * it from there, and claiming goes to DragonNestManager.
 */
namespace Torvane;

/// <summary>All chests of a nest: what is in them, and from how many points on.</summary>
sealed class DragonNestRewardListPopup : ZELPlugins.SingletonPopup<DragonNestRewardListPopup>
{
    const float Wide = 540, High = 112;

    static int nest;

    public static void Show(int nest)
    {
        // Set before Open, because Build reads it. The class name is needed, as the parameter
        // hides the field.
        DragonNestRewardListPopup.nest = nest;
        Instance.Open();
    }

    protected override Element Build()
    {
        var nests = DragonNestManager.Instance;
        var rows = new Column(12)
        {
            new Label(Text("txt_current_point", Grouped(nests.dbModel.nestProgress[nest].GetTotalPoint())), 25, Ink.Ice) { Outline = 2 },
        };
        foreach (var chest in DragonNestManager.ChestsOf(nest))
        {
            var items = new Row(10);
            foreach (var item in chest.items)
                items.Add(RewardLook.Cell(item.index, item.value, 86));
            rows.Add(new Well(Wide, High)
            {
                items.Pin(0, 0.5f).At(14, 0), new PriceTag("star", chest.point, 28, Ink.Gold).Pin(0, 0.5f).At(218, 0),
                nests.CheckClaimed(chest)
                    ? new Icon("check", 48, Ink.Green).Pin(1, 0.5f).At(-62, 0)
                    : new SmallButton(Text("btn_claim"), ClickClaim, 160, nests.CheckCanClaim(chest) ? "green" : "dark").Pin(1, 0.5f).At(-14, 0),
            });
        }
        return new PopupFrame(Text("title_reward"), 620, 830, Hide) { rows.At(0, -26) };
    }

    void ClickClaim()
    {
        // Whichever row is pressed, all reached chests of the nest are claimed; the message comes
        // only when none is ready.
        if (DragonNestManager.ChestsOf(nest).Exists(DragonNestManager.Instance.CheckCanClaim))
            Hide(static () => DragonNestManager.Instance.ClaimChests(nest));
        else
            ToastManager.Show(Text("msg_no_point"));
    }
}
