/*
 * Shows the talent tree and lets the player learn from it. The constructor makes one object for
 * each talent in the data and places it by row and side; the objects draw themselves, while this
 * sheet keeps the one selection in curSelect. A click goes through OnSelect, which moves the
 * selection, scrolls to it and has Tell fill the panel and the price button. OnUnlock acts on that
 * selection, redraws the tree, shows a popup where there is something new, and selects the next
 * talent.
 */
namespace Torvane;

/// <summary>
/// The talents: a trunk that grows upwards, with what belongs to a weapon at its right
/// and other gifts at its left. Below it stands what the chosen one gives and costs.
/// </summary>
public sealed class UIRaduvizoZTalent : Sheet
{
    const float Up = 128, Aside = 216, Foot = 80, Head = 96, Room = 600, RoomY = 172;

    public List<UIRaduvizoZTalentObject> talents = [];
    public ScrollView tree;
    public Image picture, pictureIcon;
    public Label detailName, detailEffect, state;
    public PriceButton unlockBtn;

    /// <summary>A new weapon, which can be mounted at once.</summary>
    public UIStatsInfoPopup weapon;

    /// <summary>
    /// Null only until the first OnSelect, which OnEnabled makes; Tell and OnUnlock rely on it
    /// being set.
    /// </summary>
    UIRaduvizoZTalentObject curSelect;

    static RaduvizoZTalent Tree => RaduvizoZTalent.Instance;

    public UIRaduvizoZTalent() : base("Talents")
    {
        var rows = Tree.TalentData.Length;
        // Five rows give 80 + 96 + 128 * 4 = 688.
        var height = Foot + Head + Up * (rows - 1);
        var crown = new Sheet("Crown").Sized(720, height);
        // From the top down, so that each line ends below its talent.
        for (var row = rows - 1; row >= 0; row--)
            for (var side = RaduvizoZTalent.Right; side <= RaduvizoZTalent.Mid; side++)
                if (Tree.TalentData[row][side] is { } talent)
                {
                    // The way back to the parent. A talent with isBottom hangs on the trunk in its
                    // own row, so one at the right (x = 216) points to -216; the others point 128
                    // down to the row below. Row 0 without isBottom gets no line.
                    Vector2? below = talent.isBottom ? new(side == RaduvizoZTalent.Right ? -Aside : Aside, 0) : row > 0 ? new(0, -Up) : null;
                    var x = side switch { RaduvizoZTalent.Right => Aside, RaduvizoZTalent.Left => -Aside, _ => 0 };
                    talents.Add(new(talent, below, OnSelect));
                    // Positions count from the middle of the crown, so half its height is taken
                    // off: with five rows, row 0 stands at 80 - 344 = -264 and row 4 at 248.
                    crown.Add(talents[^1].At(x, Foot + Up * row - height / 2));
                }
        tree = new ScrollView(720, Room) { crown };
        Add(tree.At(0, RoomY));
        Add(new PlaceHead(Text("tab_talents")));
        Add(Bench.Panel(
            new Image("ui/hex", 116, 116).At(-262, 20).Out(out picture),
            new Image(Picture.White, 62, 62).At(-262, 23).Out(out pictureIcon),
            new Label("", 28, Ink.White, 480, 38, Align.Left).At(56, 66).Out(out detailName),
            new Label("", 24, Ink.Ice, 480, 100, Align.Left, wrap: true).At(56, -6).Out(out detailEffect),
            new Label("", 22, Ink.Dim, 480, 34, Align.Left).At(56, -84).Out(out state)));
        Add(new PriceButton(Text("btn_run_learn"), OnUnlock, 420, 118, "gold").At(0, -452).Out(out unlockBtn));
    }

    protected override void OnEnabled()
    {
        Refresh();
        // The list runs from the top row down, so FindLast in Next finds the lowest match: first a
        // talent that can be learned, then one on the trunk that is not learned yet. If there is
        // neither, the last of the list is taken.
        OnSelect(Next());
    }

    /// <summary>What he can learn now, best above the last one, else the next one on the trunk.</summary>
    UIRaduvizoZTalentObject Next(RaduvizoZTalentSO learned = null) =>
        talents.Find(shown => learned != null && shown.talentSO.Side == learned.Side && shown.talentSO.Row == learned.Row + 1 && Tree.CanLearn(shown.talentSO))
        ?? talents.FindLast(static shown => Tree.CanLearn(shown.talentSO))
        ?? talents.FindLast(static shown => shown.talentSO.Side == RaduvizoZTalent.Mid && !Tree.GetTalentActiveState(shown.talentSO.Row, RaduvizoZTalent.Mid))
        ?? talents[^1];

    /// <summary>
    /// A tree has no previous or next, so both of those actions are empty. While the weapon popup
    /// is up, its button is handed over instead of the one behind it.
    /// </summary>
    protected override void OnFrame() =>
        Bench.TakeKeys(static () => { }, static () => { }, weapon is { Host.Active: true } ? weapon.EquipButton.button : unlockBtn);

    public void OnSelect(UIRaduvizoZTalentObject shown)
    {
        if (curSelect != null)
            curSelect.Selected = false;
        curSelect = shown;
        shown.Selected = true;
        tree.GlideTo(shown.Rect);
        Tell();
    }

    /// <summary>Learns the chosen one and goes on to the next.</summary>
    public void OnUnlock()
    {
        var talent = curSelect.talentSO;
        // Despite the name, true means that the talent is open; Tell reads it the same way.
        if (!Tree.GetTalentLockState(talent.Row, talent.Side))
            ToastManager.Show(Text("run_talent_locked"));
        else if (!Tree.CheckCost(talent))
        {
            ToastManager.Show(Text("msg_run_no_resource"));
            UIWatchAds.Show();
        }
        else if (Tree.Learn(talent))
        {
            SoundManager.Instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
            curSelect.Transform.PunchScale(0.3f, 0.35f, 10, 1);
            // Learning one talent can change what the others show, so the whole tree is redrawn
            // before the next is chosen.
            Refresh();
            if (talent.NewWeapon != RaduvizoZ.CONSTANTS.WEAPON_NAME.NONE)
                ShowWeapon(talent.NewWeapon);
            else if (talent.isSpecial)
                UIRunTalent.Show(talent);
            // Stays on the same side if it can: after row 3 at the right, row 4 at the right is
            // chosen when it can be learned.
            OnSelect(Next(talent));
        }
    }

    void ShowWeapon(RaduvizoZ.CONSTANTS.WEAPON_NAME unlocked)
    {
        // Made at the first new weapon and kept for later ones. Make fills the field before Show
        // is called on it.
        if (weapon == null)
            UIRaduvizoZ.instance.page.Cover(UIStatsInfoPopup.Make(out weapon));
        weapon.Show(unlocked);
    }

    void Refresh()
    {
        foreach (var shown in talents)
            shown.Show();
    }

    void Tell()
    {
        var talent = curSelect.talentSO;
        var (isLearned, isOpen) = (Tree.GetTalentActiveState(talent.Row, talent.Side), Tree.GetTalentLockState(talent.Row, talent.Side));
        // Copied from the object in the tree, whose Show picks the palette, so Refresh has to run
        // before the first selection.
        picture.Picture = curSelect.Frame.Picture;
        pictureIcon.Picture = talent.Icon;
        (detailName.Text, detailEffect.Text) = (talent.Name, isLearned ? talent.Gave : talent.Offers);
        state.Text = isLearned ? Text("run_learned") : isOpen ? "" : Text("run_talent_locked");
        // A locked talent is only drawn closed and can still be pressed, so that OnUnlock can say
        // why it can't be learned.
        unlockBtn.Interactable = !isLearned;
        unlockBtn.IsClosed = !isOpen;
        if (isLearned)
            unlockBtn.ShowNoPrice(Text("run_learned"));
        else
            unlockBtn.Set(RewardLook.Of(RaduvizoZTalent.CheckUsingSapphire(talent) ? TypeRewardAll.X_SAPPHIRE : TypeRewardAll.X_COIN).Icon,
                Tree.PriceOf(talent), Tree.CheckCost(talent));
    }
}
