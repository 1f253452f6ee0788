using static Torvane.TypeZarozedShip;

namespace Torvane;

/// <summary>
/// Where golden ships are made: the parts of one ship, the chests that hold more, and what to do with those that are too many. It shows what is owned; what was
/// asked for comes from <see cref="GoldenCraft"/>, at once or much later.
/// </summary>
public partial class UIZarozed : SingletonPopup<UIZarozed>, IFollowsPlayer
{
    const string TabName = "btn_golden";
    const int FirstLevel = 10;
    const float Patience = 10;

    /// <summary>The ship that was on view last.</summary>
    static int currentShipUI;

    /// <summary>The parts that are to be merged. The same one may stand here twice.</summary>
    readonly List<int> slotSelected = [];

    int indexShip;
    Routine waiting;

    [Tab(Place.Chests, 40)]
    static PlaceTab Tab() => new("key", TabName, static () => Show(-1))
    {
        FromLevel = FirstLevel,
        Sign = static () => GoldenCraft.ChestsToOpen is > 0 and var chests
            ? chests
            : Enumerable.Range(0, SyncDataUtil.MAX_ZAROZED_SHIP).Any(GoldenCraft.CanCraft) ? -1
            : 0,
    };

    /// <param name="shipIndex">From 0; -1 for the last one.</param>
    public static void Show(int shipIndex)
    {
        var ui = Instance;
        ui.Choose(shipIndex < 0 ? currentShipUI : shipIndex);
        ui.Open();
    }

    internal override Action Again => static () => Show(-1);

    internal override Button EnterButton => opening.IsOpen ? opening.EnterButton : main.Host.Active ? main : null;

    /// <summary>Nothing is lost by leaving early, so back only goes on with the opening.</summary>
    public override void Hide()
    {
        if (opening.IsOpen)
            opening.GoOn();
        else
            base.Hide();
    }

    public void Choose(int ship)
    {
        indexShip = currentShipUI = ship;
        slotSelected.Clear();
        Refresh();
    }

    /// <summary>The next step towards a golden ship. Without any there is no button.</summary>
    public void ClickMain()
    {
        if (GoldenCraft.CanCraft(indexShip))
            Wait(GoldenCraft.CraftShip(indexShip));
        else if (GoldenCraft.ChestsToOpen > 0)
            OpenChests();
        else
            ClickCraftKey();
    }

    /// <summary>Who has chosen no ship wants the one on view.</summary>
    void OpenChests()
    {
        if (ZarozedManager.GetTargetShip() == 0)
            ClickSelectTargetShip();
        Wait(GoldenCraft.OpenChests());
    }

    public void ClickCraftKey() => Wait(GoldenCraft.CraftKeys());

    public void ClickMerge()
    {
        if (slotSelected.Count < GoldenCraft.ToMerge)
            ToastManager.Show(Text("msg_choose_two_parts"));
        else
            Wait(GoldenCraft.Merge(indexShip, slotSelected[0], slotSelected[1]));
    }

    /// <summary>Each press takes one more of the part, and after the last one lets go of it.</summary>
    public void ClickSelectPart(int part)
    {
        var (owned, taken) = (ZarozedManager.GetZarozedPart(indexShip, part, GOLDEN), slotSelected.Count(slot => slot == part));
        if (taken > 0 && (taken >= owned || slotSelected.Count >= GoldenCraft.ToMerge))
            slotSelected.RemoveAll(slot => slot == part);
        else if (owned == 0)
            UIItemInfo.Show(ZarozedManager.GetShipPartEnum(indexShip, part, GOLDEN));
        else if (slotSelected.Count < GoldenCraft.ToMerge)
            slotSelected.Add(part);
        Refresh();
    }

    /// <summary>Chests bring parts of this ship more often, and surely one that is missing now and then.</summary>
    public void ClickSelectTargetShip()
    {
        ZarozedManager.SetTargetShip(ZarozedManager.GetTargetShip() == indexShip + 1 ? 0 : indexShip + 1);
        Refresh();
    }

    public void ClickHistory() => UIZarozedHistory.Show();

    internal void ShowChest(List<TypeRewardAll> parts)
    {
        if (!EndWaiting(parts.Count > 0))
            return;
        opening.Show(TypeChest.GoldenChest, parts.Select(static part => Cell(part, ChestOpening.Cell)),
            GoldenCraft.ChestsToOpen > 0 ? OpenChests : null, Refresh);
    }

    internal void ShowMerged(List<TypeRewardAll> parts)
    {
        slotSelected.Clear();
        if (EndWaiting(parts.Count > 0))
            UIRewardAll.ShowItem([.. parts.Select(static part => (int)part)], [.. parts.Select(static _ => 1)]);
    }

    internal void ShowKeys(int keys)
    {
        if (EndWaiting(keys > 0))
            UIRewardAll.ShowItem(TypeRewardAll.ZAROZED_KEY, keys);
    }

    internal void ShowShip(int ship, bool isDone)
    {
        if (!EndWaiting(isDone))
            return;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UNLOCK);
        picture.Transform.PunchScale(0.25f, 0.7f, 5).Unscaled();
        golden.Celebrate();
        if (ZarozedManager.GetZarozedShipLv(ship, GOLDEN) == 1)
            UIRewardAll.ShowItem(Enum.Parse<TypeRewardAll>($"GOLDEN_SHIP{ship + 1}"), 0);
    }

    /// <summary>The answer mostly comes within a second. One that does not is not lost: it comes when there is a network again.</summary>
    void Wait(bool isAsked)
    {
        if (!isAsked)
            return;
        UIWating.Show();
        waiting = Run(GiveUp());
    }

    IEnumerator<Wait> GiveUp()
    {
        yield return Torvane.Engine.Wait.Real(Patience);
        EndWaiting(false);
    }

    bool EndWaiting(bool isDone)
    {
        if (waiting != null)
            UIWating.Hide();
        Halt(waiting);
        waiting = null;
        Refresh();
        if (!isDone)
            ToastManager.Show(Text("txt_processing_check_later"));
        return isDone;
    }

    protected override void OnDestroyed()
    {
        if (waiting != null)
            UIWating.Hide();
    }
}
