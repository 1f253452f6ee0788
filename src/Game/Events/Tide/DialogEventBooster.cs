namespace Torvane;

/// <summary>The damage boosters of the big event, one for its first ten levels and one for all: the player turns on what he wants to use.</summary>
public class DialogEventBooster : SingletonPopup<DialogEventBooster>
{
    const float Width = 580, RowHeight = 150, Dimmed = 0.3f;

    internal static readonly (string Key, int LastLevel, TypeRewardAll Kind)[] boosters =
    [
        (GAMESTATE.EVENT_BOOSTER_10, 10, TypeRewardAll.EVENT_BOOSTER_10), (GAMESTATE.EVENT_BOOSTER_20, TideLevel.Count, TypeRewardAll.EVENT_BOOSTER_20),
    ];

    /// <summary>Turns a booster on, tells how many there are and what it does, and fades it where there is none.</summary>
    public Switch[] boosterDmg = new Switch[boosters.Length];
    public Label[] txtDmg = new Label[boosters.Length], txtDmgd = new Label[boosters.Length];
    public CanvasGroup[] cgDmg = new CanvasGroup[boosters.Length];

    public static void Show()
    {
        Instance.LoadData();
        Instance.Open();
    }

    public void LoadData()
    {
        for (var i = 0; i < boosters.Length; i++)
        {
            var (key, last, _) = boosters[i];
            int owned = WKEncryptedData.GetInt(key), claiming = WKEncryptedData.GetInt(key + "Claiming");
            boosterDmg[i].SetQuietly(ItemManager.GetEventBoosterUsing(key));
            txtDmgd[i].Text = Text("txt_damage_up", EventConfig.instance.evbodp);
            txtDmg[i].Text = Text(() => $"{Text("txt_for_levels", $"1-{last}")}\n<color={(owned < 1 ? "#FF2B00" : "cyan")}>{Text("txt_owned_x", owned)}</color><color=green>(+{claiming})</color>");
            cgDmg[i].Alpha = owned + claiming < 1 ? Dimmed : 1;
        }
    }

    /// <summary>The page below tells what is on.</summary>
    public override void Hide()
    {
        base.Hide();
        Manager.Refresh();
    }

    protected override Element Build()
    {
        var rows = new Column(14, Width);
        for (var i = 0; i < boosters.Length; i++)
        {
            var key = boosters[i].Key;
            rows.Add(new Well(Width, RowHeight)
            {
                new CanvasGroup().Out(out cgDmg[i]),
                new Icon("powerup", 92) { Picture = RewardLook.Of(boosters[i].Kind).Icon }.Pin(0, 0.5f).At(20, 0),
                new Label("", 28, Ink.White, 310, 40, Align.Left).Pin(0, 0.5f).At(130, 38).Out(out txtDmgd[i]),
                new Label("", 23, Ink.Ice, 310, 70, Align.Left).Pin(0, 0.5f).At(130, -22).Out(out txtDmg[i]),
                new Switch(changed: isOn => ItemManager.SetEventBoosterUsing(key, isOn)).Pin(1, 0.5f).At(-22, 0).Out(out boosterDmg[i]),
            });
        }
        return new PopupFrame(Text("title_boosters"), Width + 60, 2 * RowHeight + 240, OnCloseClick)
        {
            rows.Pin(0.5f, 1).At(0, -70),
            new SideButton(Text("btn_share_boosters"), DialogEventBoosterStorage.Ask, 420, 84, "friends").Pin(0.5f, 0).At(0, 26),
        };
    }
}
