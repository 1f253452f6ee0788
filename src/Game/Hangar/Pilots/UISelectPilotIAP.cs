namespace Torvane;

/// <summary>The choice of a pilot: the one that the month's pack shall bring, or one that is paid for already. The latter cannot be put off.</summary>
public class UISelectPilotIAP : SingletonPopup<UISelectPilotIAP>
{
    const string OwedKey = "PLOW";

    public PilotCell[] itemPilot;
    public MainButton btnDone;
    public Label txtName;
    public PilotSkillRow[] skills;

    /// <summary>From 1; 0 is none.</summary>
    public int pilotSelected;

    /// <summary>Hears that the month's pilot was chosen.</summary>
    public Action Chosen;

    bool onlySelect;

    /// <summary>Pilots that are paid for and not chosen yet, also after the game was killed.</summary>
    public static int Owed => DecodeData.Get(OwedKey);

    public static void AddOwed() => DecodeData.Set(OwedKey, Owed + 1);

    /// <summary>Lets him choose one. Whoever has got them all elsewhere meanwhile gets what events give in place of a pilot.</summary>
    public static void ShowOwed()
    {
        if (Owed == 0)
            return;
        if (!PilotManager.HasAll)
        {
            Show(false);
            return;
        }
        DecodeData.Set(OwedKey, Owed - 1);
        var present = new Present(TransactionSource.IAP, DetailSource.IAP) { Title = Text("msg_all_pilots") };
        BrisaEventManager.Give(present, TypeRewardAll.PILOT_RANDOM_NEW, 1);
        present.Show();
    }

    /// <param name="isOnlySelect">For the pack of the month, which brings him later.</param>
    public static void Show(bool isOnlySelect)
    {
        var ui = Instance;
        ui.onlySelect = isOnlySelect;
        GAMESTATE.isWaitting = !isOnlySelect;
        foreach (var cell in ui.itemPilot)
            cell.Refresh();
        ui.ClickSelectPilot(0);
        ui.Open();
    }

    /// <param name="pilot">From 1. Who is there already is no choice.</param>
    public void ClickSelectPilot(int pilot)
    {
        if (pilot > 0 && PilotManager.GetPilotUnlock(pilot) == 1)
            return;
        pilotSelected = pilot;
        for (var i = 0; i < itemPilot.Length; i++)
            itemPilot[i].Chosen = i == pilot - 1;
        btnDone.Interactable = pilot > 0;
        txtName.Text = pilot > 0 ? SOPilot.NameOf(pilot) : "";
        for (var i = 0; i < skills.Length; i++)
        {
            skills[i].Host.SetActive(pilot > 0);
            if (pilot > 0)
                skills[i].Show(pilot, i, 1);
        }
    }

    public void ClickDone()
    {
        if (pilotSelected == 0)
            return;
        if (onlySelect)
        {
            ItemManager.SetPilotMonthly(pilotSelected);
            Chosen?.Invoke();
        }
        else
        {
            DecodeData.Set(OwedKey, Math.Max(0, Owed - 1));
            PilotManager.SetPilotUnlock(pilotSelected, 1, PilotSource.Iap2, WKUtils.NewId_FromRandomLong());
            UIRewardAll.ShowItem(PilotManager.GetTypeRewardPilot(pilotSelected), 0);
            UIPilotForce.RefreshScreens();
        }
        base.Hide();
    }

    /// <summary>Whoever has paid must choose.</summary>
    public override void Hide()
    {
        if (onlySelect)
            base.Hide();
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        Run(PilotCell.MakeAll(itemPilot));
    }

    protected override void OnDestroyed()
    {
        GAMESTATE.isWaitting = false;
        base.OnDestroyed();
    }

    protected override Element Build()
    {
        itemPilot = [.. Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Select(pilot => new PilotCell(pilot, () => ClickSelectPilot(pilot), isOffer: true))];
        skills = [new(560), new(560), new(560)];
        var grid = new Grid(new(PilotCell.Side, PilotCell.Side), 10, width: 600, height: 690);
        foreach (var cell in itemPilot)
            grid.Add(cell);
        return new PopupFrame(Text("title_choose_pilot"), 680, 1110, Hide)
        {
            grid.Pin(0.5f, 1).At(0, -70),
            new Label("", 27, Ink.Gold, 560, 36).Pin(0.5f, 0).At(0, 304).Out(out txtName),
            skills[0].Pin(0.5f, 0).At(0, 252), skills[1].Pin(0.5f, 0).At(0, 204), skills[2].Pin(0.5f, 0).At(0, 156),
            new MainButton(Text("title_ok"), ClickDone, 320, 104).Pin(0.5f, 0).At(0, 30).Out(out btnDone),
        };
    }
}
