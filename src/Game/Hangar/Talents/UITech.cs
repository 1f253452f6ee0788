/*
 * Lays out the tech tree and researches the chosen node. The constructor makes a UITechItem for
 * each entry of TechManager.CHILD_NODES, inside a scrolling sheet, with the panel and button
 * below. OnSelect moves curSelect and calls Tell, which fills the panel; OnUpgrade goes through
 * TechManager and then Refresh, which redraws points, nodes and panel. Both CHILD_NODES and
 * uiItemList are indexed by node ID, so a node's ID must equal its position in the array.
 */
namespace Torvane;

/// <summary>The tech tree: it grows upwards from its root, and below it stands what the chosen node gives and costs.</summary>
public sealed class UITech : Sheet
{
    const float Up = 132, Aside = 216, Foot = 80, Head = 96, Room = 600, RoomY = 172;

    public static UITech instance;

    /// <summary>By their number.</summary>
    public List<UITechItem> uiItemList = [];

    public ScrollView tree;
    public PriceTag points;
    public Image picture;
    public Icon pictureIcon;
    public Label txtName, txtDetail, txtNow, txtNext, txtSteps;
    public PriceButton main;

    TechNode curSelect = TechManager.CHILD_NODES[0];

    public UITech() : base("Tech")
    {
        instance = this;
        var trunk = new Element[TechManager.CHILD_NODES.Length];
        // The root stands at Foot and the top row at Foot + Up * BranchLength, which leaves Head
        // free above it. A branch length of 5 would give 80 + 96 + 660 = 836.
        var height = Foot + Head + Up * TechManager.BranchLength;
        var crown = new Sheet("Crown").Sized(720, height);
        foreach (var node in TechManager.CHILD_NODES)
        {
            // Place counts from the foot of the tree, but items are positioned from the middle of
            // the sheet, hence half the height off. Were BranchLength 5, node 7 would be second in
            // its branch: 6 % 5 + 1 = 2, so 80 + 2 * 132 = 344 above the foot.
            var at = Place(node) - new Vector2(0, height / 2);
            Vector2? below = node.ChildID < 0 ? null : Place(TechManager.CHILD_NODES[node.ChildID]) - Place(node);
            var item = new UITechItem(node, below, () => OnSelect(node)).At(at.X, at.Y);
            // Kept by ID as well, because the items join the sheet in reverse order further down.
            trunk[node.ID] = item;
            uiItemList.Add(item);
        }
        // From the top down, so that each line ends below its node.
        foreach (var item in trunk.Reverse())
            crown.Add(item);
        tree = new ScrollView(720, Room) { crown };
        Add(tree.At(0, RoomY));
        Add(new PlaceHead(Text("btn_tech"), new IconButton("help", UIHelpTech.Show, 72).WithTip(Text("btn_info"))));
        Add(new Well(118, 60) { new PriceTag("core", 0, 28).Out(out points) }.WithTip(Text("msg_not_enough_cores")).At(284, -452));
        Add(Bench.Panel(
            new Image("ui/hex", 116, 116).At(-262, 20).Out(out picture),
            new Icon("core", 60).At(-262, 23).Out(out pictureIcon),
            new Label("", 28, Ink.White, 320, 38, Align.Left).At(-34, 62).Out(out txtName),
            new Label("", 22, Ink.Dim, 320, 90, Align.Left, wrap: true).At(-34, -4).Out(out txtDetail),
            new Label("", 22, Ink.Ice, 320, 34, Align.Left).At(-34, -74).Out(out txtSteps),
            new Row(10)
            {
                new Label("", 28, Ink.Ice).Out(out txtNow),
                new Icon("next", 30, Ink.Cyan),
                new Label("", 30, Ink.Green).Out(out txtNext),
            }.At(226, 20)));
        Add(new PriceButton(Text("btn_research"), OnUpgrade, 420, 118, "gold").OnEnter().At(0, -452).Out(out main));
    }

    protected override void OnEnabled()
    {
        Refresh();
        // Prefers a node that can be upgraded now, then the last open one, then the earlier
        // choice. Refresh runs before this so that the frame which Tell copies is up to date.
        OnSelect(TechManager.CheckUpgradableTech().FirstOrDefault() ?? TechManager.CHILD_NODES.LastOrDefault(TechManager.IsOpen) ?? curSelect);
    }

    public void OnSelect(TechNode node)
    {
        // The old item must lose its glow before curSelect is overwritten. Choosing the same node
        // again is harmless, since it is lit again two lines on.
        uiItemList[curSelect.ID].Selected = false;
        curSelect = node;
        uiItemList[node.ID].Selected = true;
        tree.GlideTo(uiItemList[node.ID].Rect);
        Tell();
    }

    public void OnUpgrade()
    {
        // A locked node is reported before missing cores. The sound, redraw and punches wait for
        // Upgrade to return true.
        if (!TechManager.IsOpen(curSelect))
            ToastManager.Show(Text("msg_tech_locked"));
        else if (TechManager.GetTechPoint() < TechManager.Cost)
            ToastManager.Show(Text("msg_not_enough_cores"));
        else if (TechManager.Upgrade(curSelect))
        {
            SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
            Refresh();
            uiItemList[curSelect.ID].Transform.PunchScale(0.25f, 0.35f, 10, 1).Unscaled();
            txtNow.Transform.PunchScale(0.35f, 0.45f, 5).Unscaled();
        }
    }

    /// <summary>From the foot of the tree.</summary>
    static Vector2 Place(TechNode node) => node.ID == 0 ? new(0, Foot)
        : new((TechManager.BranchOf(node) - 1) * Aside, Foot + Up * ((node.ID - 1) % TechManager.BranchLength + 1));

    void Refresh()
    {
        points.Set(TechManager.GetTechPoint());
        foreach (var item in uiItemList)
            item.Show();
        Tell();
    }

    void Tell()
    {
        var (tech, left) = (curSelect.TechId, TechManager.GetTechUpgradeAvailable(curSelect));
        // The steps are asked for by TechId, what is left by node, so the two figures need not add
        // up to the node's total.
        var (look, steps, isOpen) = (TechLook.Of(tech), TechManager.GetStepsDone(tech), TechManager.IsOpen(curSelect));
        // Borrowed from the item, so the panel wears the same tier as the tree; the item's Show
        // must have run first.
        picture.Picture = uiItemList[curSelect.ID].Frame.Picture;
        pictureIcon.Set(look.Icon);
        txtName.Text = Text(look.Name);
        txtDetail.Text = look.Tell(tech, steps);
        txtSteps.Text = isOpen ? Text("txt_tech_steps", curSelect.TotalUpgrade - left, curSelect.TotalUpgrade) : Text("msg_tech_locked");
        txtSteps.Tint = isOpen ? Ink.Ice : Ink.Danger;
        txtNow.Text = look.Worth(tech, steps);
        txtNext.Text = left > 0 ? look.Worth(tech, steps + 1) : Text("title_max");
        // A lack of cores does not disable the button. It is handed to Set as the price that can't
        // be paid, and OnUpgrade explains it with a toast.
        main.Interactable = left > 0 && isOpen;
        if (left > 0)
            main.Set("core", TechManager.Cost, TechManager.GetTechPoint() >= TechManager.Cost);
        else
            main.ShowNoPrice(Text("title_max"));
    }
}
