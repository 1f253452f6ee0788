namespace Torvane;

/// <summary>
/// The player's pilots: three seats, all pilots below them,
/// and what the chosen one can do. A press on a seat chooses
/// it, and the golden button seats the chosen pilot there.
/// </summary>
public partial class UIPilotForce : SingletonPopup<UIPilotForce>
{
    public const int FromLevel = 21, costUnlockCoPilot = 250;

    const string TabName = "tab_pilots";

    /// <summary>The pilot on view, from 1.</summary>
    public int idPilot = 1;

    /// <summary>The chosen seat, by its kind.</summary>
    public int pilotSelect = PilotManager.Captain;

    internal override Action Again
    {
        get
        {
            var pilot = idPilot;
            return () =>
            {
                Show();
                Instance.ClickSelectPilot(pilot);
            };
        }
    }

    [Tab(Place.Hangar, 50)]
    static PlaceTab Tab() => new("pilot", TabName, Show) { FromLevel = FromLevel, Sign = static () => HasFreeSeat || UISelectPilotIAP.Owed > 0 ? -1 : 0 };

    /// <summary>Somebody could sit where nobody does.</summary>
    static bool HasFreeSeat => Enumerable.Range(0, 3).Any(static seat => PilotManager.IsOpen(seat) && PilotManager.InSeat(seat) == 0) && FirstFree() > 0;

    /// <summary>A pilot without a seat, or 0.</summary>
    static int FirstFree() =>
        Enumerable.Range(1, SyncDataUtil.MAX_PILOT).FirstOrDefault(static pilot => PilotManager.GetPilotUnlock(pilot) == 1 && PilotManager.SeatOf(pilot) < 0);

    public static void Show()
    {
        var ui = Instance;
        ui.Recover();
        ui.ClickSelectPilot(PilotManager.GetPilotUsing() is > 0 and var captain ? captain : Math.Max(1,
            Array.FindIndex(ui.listPilot, static cell => cell.IsOwned) + 1));
        ui.listScroll.GlideTo(ui.listPilot[ui.idPilot - 1].Rect);
        ui.Open();
        UISelectPilotIAP.ShowOwed();
    }

    public void ClickClose() => Hide();

    /// <summary>Chooses a seat. One that nobody has bought yet is for sale.</summary>
    public void ClickTopPilot(int seat)
    {
        if (!PilotManager.IsOpen(seat))
        {
            ClickUnlockCoPilot(seat + 1);
            return;
        }
        pilotSelect = seat;
        idPilot = PilotManager.InSeat(seat) is > 0 and var pilot ? pilot : FirstFree() is > 0 and var free ? free : idPilot;
        SetInfo();
    }

    public void ClickSelectPilot(int pilot)
    {
        idPilot = pilot;
        SetInfo();
    }

    /// <summary>Seats the pilot on view, or lets him leave. Who sat there takes the seat that the other one had.</summary>
    public void ClickEquip()
    {
        if (PilotManager.GetPilotUnlock(idPilot) != 1)
            return;
        var (from, before) = (PilotManager.SeatOf(idPilot), PilotManager.InSeat(pilotSelect));
        PilotManager.Seat(pilotSelect, from == pilotSelect ? 0 : idPilot);
        if (from >= 0 && from != pilotSelect)
            PilotManager.Seat(from, before);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        seats[pilotSelect].Transform.PunchScale(0.1f, 0.4f, 4).Unscaled();
        SetInfo();
        RefreshScreens();
    }

    /// <param name="slot">1 or 2.</param>
    public void ClickUnlockCoPilot(int slot)
    {
        if (!GoldInapp.CheckCrystal(costUnlockCoPilot))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(costUnlockCoPilot);
            return;
        }
        DialogConfirm.Show(Text("txt_do_you_buy_item"), () =>
        {
            if (PilotManager.GetCoPilotUnlock(slot) != 0 || !GoldInapp.TryPayCrystal(costUnlockCoPilot, SpendCrystal.Pilot, null, TransactionSource.None))
                return;
            PilotManager.SetCoPilotUnlock(slot, 1);
            ClickTopPilot(slot - 1);
        }, title: Text("title_copilot_seat"), picture: static () => Price(costUnlockCoPilot));
    }

    /// <summary>Fills the pilot's energy with one item. Without any it leads to where they are.</summary>
    public void ClickRecharge()
    {
        if (PilotManager.GetPilotUnlock(idPilot) != 1 || PilotManager.GetPilotEnergy(idPilot) >= SyncDataUtil.MAX_PILOT_ENERGY)
            ToastManager.Show(Text("txt_full_pilot_energy"));
        else if (PilotManager.GetItemRecharge() < 1)
            UIPilotBuyEnergy.Show();
        else
        {
            PilotManager.SetPilotEnergy(idPilot, SyncDataUtil.MAX_PILOT_ENERGY, 0);
            PilotManager.SetItemRecharge(-1);
            SoundManager.instance.PlaySoundUI("Heal");
            SetInfo();
            RefreshScreens();
        }
    }

    public void ClickSquad() => UIPilotSquad.Show();

    /// <summary>The screens behind it show the captain too.</summary>
    public static void RefreshScreens()
    {
        if (hasInstance)
            Instance.SetInfo();
        UIChooseLevel.instance.OrNull()?.SetInfoPilot();
    }

    protected override void OnDestroyed()
    {
        UIPresets.TryAutoSave();
        base.OnDestroyed();
    }

    /// <summary>For a question whether to buy.</summary>
    internal static PriceTag Price(int crystals) => new("crystal", crystals, 40);

    /// <summary>Gives all pilots the energy that has grown.</summary>
    void Recover()
    {
        for (var pilot = 1; pilot <= SyncDataUtil.MAX_PILOT; pilot++)
            if (PilotManager.GetPilotUnlock(pilot) == 1)
                PilotManager.UpdatePilotEnergy(pilot);
    }
}
