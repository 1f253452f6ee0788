/*
 * Lets the player run the matrix board and plays the result. A click goes to RunFree or RunPaid of
 * MatrixBoard, which pays, draws and grants at once; Play then hands the finished list to Animate,
 * or offers crystals when it is null. Animate only moves the light, so cutting it short loses
 * nothing. While it runs, isRunning holds back further clicks, refreshes and the hourly new board,
 * and SetInfo at its end brings the page up to date.
 */
namespace Torvane;

/// <summary>The page of the matrix board. A light leaps from thing to thing, slower and slower, and stops where the draw has fallen.</summary>
public partial class MatrixController : SingletonPopup<MatrixController>, IFollowsPlayer
{
    const string TabName = "tab_matrix";
    const int Steps = 11, StepsOfMany = 5, FirstLevel = 7, FirstSignLevel = 20;

    public UIMatrixCell[] listItem = [];
    public PriceButton main, all;

    /// <summary>
    /// Set by the cover or by Hide, isHurried makes Animate skip the leaps and pauses still to
    /// come, in all remaining runs. Only the start of the next Animate clears it.
    /// </summary>
    bool isRunning, isHurried;
    int slotCurrent;
    float untilClock;

    [Gives]
    static Source Prizes() =>
        new(TabName, Tab, [.. Inventory.typeRewardItemS, .. Inventory.typeRewardItemA, .. Inventory.typeRewardItemB, .. Inventory.typeRewardExpert]);

    [Tab(Place.Chests, 30)]
    static PlaceTab Tab() => new("matrix", TabName, Show)
    {
        FromLevel = FirstLevel, Sign = static () => ItemManager.PlayerLevel >= FirstSignLevel ? MatrixBoard.FreeRuns : 0,
    };

    [Tests("Matrix")]
    static (string, Action)[] Tests() =>
    [
        ("A new board", () => Change(MatrixBoard.Renew)),
        ("A ticket", () => Change(static () => DecodeData.Set(GAMESTATE.MATRIX_FREE_TURN, MatrixBoard.FreeRuns + 1))),
        ("All paid runs again", () => Change(static () => DecodeData.Set(GAMESTATE.MATRIX_PAID_TURN, MatrixBoard.MostPaid))),
    ];

    static void Change(Action change)
    {
        change();
        IFollowsPlayer.RefreshAll();
    }

    /// <summary>A new day has all paid runs again.</summary>
    void IFollowsPlayer.Refresh()
    {
        // A change during a run is not lost: Animate calls SetInfo when it ends.
        if (!isRunning)
            SetInfo();
    }

    public static void Show()
    {
        NewQuestManager.isGoMatrix = false;
        if (HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(false);
        Instance.Open();
    }

    /// <summary>Back only brings a run to its end: all of it is the player's already.</summary>
    public override void Hide()
    {
        if (isRunning)
            isHurried = true;
        else
            base.Hide();
    }

    protected override void OnDestroyed()
    {
        if (HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(true);
    }

    protected override void OnFrame()
    {
        // A new board during a run would change the cells under the light. The countdown stands
        // still meanwhile, since the decrement is not reached; otherwise the board is checked
        // about once a second.
        if (isRunning || (untilClock -= Time.UnscaledDelta) > 0)
            return;
        untilClock = 1;
        if (MatrixBoard.RenewIfDue())
            SetInfo();
    }

    /// <summary>For a ticket while the player has any, else for crystals.</summary>
    public void ClickMain()
    {
        if (isRunning || !RoomManager.CheckConnection())
            return;
        // Both counts are tested before a run is asked for, so a null from RunPaid means here that
        // the payment failed, and the price goes along for the dialog.
        if (MatrixBoard.FreeRuns > 0)
            Play(MatrixBoard.RunFree());
        else if (MatrixBoard.PaidRuns < 1)
            ToastManager.Show(Text("msg_no_turns"));
        else
            Play(MatrixBoard.RunPaid(all: false), MatrixBoard.Price);
    }

    public void ClickAll()
    {
        // The price is read after RunPaid. When the payment fails the paid runs are unchanged, so
        // it is still the price that was asked.
        if (!isRunning && RoomManager.CheckConnection())
            Play(MatrixBoard.RunPaid(all: true), MatrixBoard.PriceOfAll);
    }

    void Play(List<(int Slot, MatrixPrize Prize)> runs, int price = 0)
    {
        if (runs != null)
            Run(Animate(runs));
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
    }

    IEnumerator<Wait> Animate(List<(int Slot, MatrixPrize Prize)> runs)
    {
        const float Look = 0.7f, ShortLook = 0.3f;
        (isRunning, isHurried) = (true, false);
        cover.Host.SetActive(true);
        ShowTurns();
        foreach (var (slot, prize) in runs)
        {
            var steps = runs.Count == 1 ? Steps : StepsOfMany;
            for (var step = 1; step <= steps && !isHurried; step++)
            {
                // The last leap lands on the drawn slot. The one before it avoids that slot, or
                // the light would stand still at the end; earlier ones avoid only the present
                // slot.
                Light(step == steps ? slot : Next(step == steps - 1 ? slot : slotCurrent));
                SoundManager.instance.PlaySoundUI("luckydraw_move", isOneShot: true);
                // The wait grows with the cube of the progress, from about 0.08 to 0.32 seconds.
                // Eleven leaps take about 1.7 seconds together, five about 0.8.
                yield return Wait.Real(0.08f + 0.24f * MathF.Pow((float)step / steps, 3));
            }
            // Brings the light to the drawn slot when the leaps were cut short; after the full
            // number it is there already.
            Light(slot);
            listItem[slot].Win(prize.Kind != TypeRewardAll.NONE);
            if (!isHurried)
                SoundManager.instance.PlaySoundUI("luckydraw_movestop", isOneShot: true);
            if (!isHurried)
                yield return Wait.Real(runs.Count == 1 ? Look : ShortLook);
        }
        isRunning = false;
        cover.Host.SetActive(false);
        SetInfo();
        if (runs.Exists(static run => run.Prize.Kind == TypeRewardAll.NONE))
            ToastManager.Show(Text("msg_have_got_this"));
        if (runs.Count == 1)
            runs[0].Prize.Show();
        else
            ShowTotalItemAuto(runs);
    }

    /// <summary>Another slot than the present one, and than the one that must come after it.</summary>
    int Next(int avoided)
    {
        int next;
        // At most two of the nine slots are barred, so there is one to find each time.
        do
            next = Rand.Looks.Range(0, MatrixBoard.Slots);
        while (next == slotCurrent || next == avoided);
        return next;
    }

    void Light(int slot)
    {
        listItem[slotCurrent].IsLit = false;
        listItem[slotCurrent = slot].IsLit = true;
    }

    /// <summary>The same things together, and nothing for runs that stopped on something complete.</summary>
    static void ShowTotalItemAuto(List<(int Slot, MatrixPrize Prize)> runs)
    {
        // The piece flag is part of the key, so pieces and whole things of one kind stay apart.
        // Gifts form groups of their own, marked as whole: three runs on pieces of one thing, each
        // with the same gift, make two entries of 3.
        var won = runs.Where(static run => run.Prize.Kind != TypeRewardAll.NONE).GroupBy(static run => (run.Prize.Kind, run.Prize.IsPiece))
            .Concat(runs.Where(static run => run.Prize.Gift != TypeRewardAll.NONE).GroupBy(static run => (run.Prize.Gift, false))).ToList();
        if (won.Count == 0)
            return;
        // The flag at i belongs to entry i of the two lists passed below, so all three must follow
        // the order of won.
        for (var i = 0; i < won.Count; i++)
            UIRewardAll.itemShowPiece[i] = won[i].Key.Item2 ? 1 : 0;
        UIRewardAll.ShowItemTotal([.. won.Select(static kind => (int)kind.Key.Item1)], [.. won.Select(static kind => kind.Count())]);
    }
}
