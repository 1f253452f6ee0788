/*
 * Brings the controls of the kit into their states and compares what can be seen of them, written
 * out as text by Look. The table controls holds, for each name, a function that makes the control
 * and a list of actions that each put it into one state. The first test takes a control from each
 * state to each other, with the page open and closed, and expects the look that the state has by
 * itself. The second compares controls made with a value to controls that are told the value
 * later. New entries in the table are picked up by the first test through Names.
 */
namespace Torvane.Tests;

/// <summary>Each control of the kit in each of its states: it looks like itself in them, whatever it has shown before.</summary>
public sealed class ControlTests : IDisposable
{
    /// <summary>
    /// Seconds given to the controls to finish their movements before a look is read. Reading in
    /// the middle of a glide would make equal states look different.
    /// </summary>
    const double Glide = 0.9;

    readonly TestGame game = new();

    /// <summary>
    /// Each action must set everything that another action of the same entry changes, because they
    /// are run in any order on the same control. Their order in the list counts too, since the
    /// second test picks them by index. The table holds functions, not controls, so that each
    /// control is made inside a running game.
    /// </summary>
    static readonly Dictionary<string, (Func<Element> Make, Action<Element>[] States)> controls = new()
    {
        ["main button"] = Button(static () => new MainButton("GO", static () => { }, icon: "gold")),
        ["side button"] = Button(static () => new SideButton("GO", static () => { })),
        ["small button"] = Button(static () => new SmallButton("GO", static () => { }, 156, "green")),
        ["danger button"] = Button(static () => new DangerButton("GO", static () => { })),
        ["price button"] = Of(static () => new PriceButton("BUY", static () => { }, icon: "powerup"),
            static button => Sell(button, 100, stones: 0), static button => Sell(button, 900, stones: 0), static button => Sell(button, 100, stones: 3),
            static button =>
            {
                // The price and the stones come first, so that ShowNoPrice has something to clear
                // away. Whatever it leaves standing shows up as a different look.
                Sell(button, 100, stones: 3);
                button.ShowNoPrice("MAX");
            },
            static button =>
            {
                Sell(button, 100, stones: 0);
                // Closing comes after Sell, because Sell opens the button again.
                button.IsClosed = true;
            },
            static button =>
            {
                Sell(button, 100, stones: 0);
                button.Interactable = false;
            }),
        ["icon button"] = Of(static () => new IconButton("info", static () => { }), static button => button.Interactable = true, static button => button.Interactable = false),
        ["tile"] = Of(static () => new Tile(200, 90, static () => { }), static tile => tile.Chosen = false, static tile => tile.Chosen = true),
        ["item"] = Of(static () => new ItemCell("bomb", 3, clicked: static () => { }),
            static cell => (cell.Chosen, cell.Locked) = (false, false), static cell => (cell.Chosen, cell.Locked) = (true, false),
            static cell => (cell.Chosen, cell.Locked) = (false, true)),
        ["quest"] = Of(static () => new QuestRow("chest", "Open a chest", "sun", "+10", static () => { }, static () => { }),
            static row => row.Show(3, 10, false), static row => row.Show(10, 10, false), static row => row.Show(10, 10, true)),
        ["ware"] = Of(static () => new ShopCard(new Pile("crystal", 3), "20", static () => { }),
            static card => card.Costs("gold", "100"), static card => card.Costs("gold", "100", canPay: false), static card => card.IsFree("VIDEO"), static card => card.Waits("28:10")),
        ["stars"] = Of(static () => new StarRow(0), [.. Enumerable.Range(0, 4).Select(static count => (Action<StarRow>)(row => row.Count = count))]),
        ["steps"] = Of(static () => new SegmentBar(5, 0), static bar => bar.Value = 0, static bar => bar.Value = 3, static bar => bar.Value = 5),
        ["figure"] = Of(static () => new StatRow("bolt", "POWER", Ink.Cyan), static row => row.ShowLevel(0, 10), static row => row.ShowLevel(9, 10), static row => row.ShowLevel(10, 10)),
        ["sign"] = Of(static () => new Badge(0), static badge => Sign(badge, 0), static badge => Sign(badge, -1), static badge => Sign(badge, 3),
            static badge => Sign(badge, 140), static badge => Sign(badge, 1, isArrow: true)),
        ["progress"] = Of(static () => new ProgressBar(300, text: ""), static bar => bar.Count(0, 10), static bar => bar.Count(4, 10), static bar => bar.Count(12, 10)),
        ["price"] = Of(static () => new PriceTag("gold", 0), static tag => tag.Set("gold", 100), static tag => tag.Set("gold", 900), static tag => tag.Set("crystal", 900)),
        ["time"] = Of(static () => new CountdownPill(""), static pill => pill.Set(TimeSpan.FromDays(2)), static pill => pill.Set(TimeSpan.FromHours(2)),
            static pill => pill.Set(TimeSpan.FromMinutes(2))),
        ["purse"] = Of(static () => new CurrencyPill("gold", 10), static pill => pill.Value = 5000, static pill => pill.Value = 20, static pill => pill.Value = 0),
        ["socket"] = Of(static () => new Socket("WEAPON", static () => { }), static socket => socket.Empty(), static socket => socket.Fit("missile", Tier.Epic, "EPIC III"),
            static socket => socket.Fit("missile"), static socket => socket.Lock(30)),
        ["switch"] = Of(static () => new Switch(), static toggle => toggle.IsOn = false, static toggle => toggle.IsOn = true),
        ["box to tick"] = Of(static () => new CheckBox("Yes"), static toggle => toggle.IsOn = false, static toggle => toggle.IsOn = true),
        ["list to choose from"] = Of(static () => new Selector(300, ["A", "B"]), static list => list.Value = 0, static list => list.Value = 1),
        ["slider"] = Of(static () => new SliderBar(300, 0), static bar => bar.Value = 0, static bar => bar.Value = 0.4f, static bar => bar.Value = 1),
        ["line to write in"] = Of(static () => new TextBox(300, "Name"), static box => box.Text = "", static box => box.Text = "Aurora"),
        ["tabs"] = Of(static () => new TabBar(600, ["A", "B", "C"], icons: ["gold", "star", "gift"]), static bar => bar.Selected = 0, static bar => bar.Selected = 1, static bar => bar.Selected = 2),
        ["chest"] = Of(static () => new UIChest(0, "chest", 80), [.. Enum.GetValues<UIChest.State>().Select(static state => (Action<UIChest>)(chest => chest.SetState(state)))]),
        ["gift"] = Of(static () => new GiftCell(0, new(TypeRewardAll.GOLD, 500), 80),
            [.. Enum.GetValues<UIChest.State>().Select(static state => (Action<GiftCell>)(chest => chest.SetState(state)))]),
    };

    /// <summary>
    /// The keys serve as test cases, so a failure is reported under the name of its control.
    /// </summary>
    public static TheoryData<string> Names => [.. controls.Keys];

    public void Dispose() => game.Dispose();

    [Theory, MemberData(nameof(Names))]
    public void It_shows_what_it_is_now_and_nothing_of_what_it_was(string name)
    {
        // With 500 gold in the purse, Sell shows a price of 100 as payable and one of 900 as too
        // high.
        DecodeData.Set(GAMESTATE.GOLD, 500);
        // From n states the line below makes n x n controls, ordered by the state before and then
        // by the state after. The control at i goes from state i / n to state i % n, so with three
        // states number 5 goes from 1 to 2.
        var (make, states) = controls[name];
        // One for each state from each other; pressed in between, as whatever can be pressed is.
        var parts = (from before in states from now in states select (Part: make(), Before: before, Now: now)).ToArray();
        var page = new Canvas("Page");
        foreach (var (part, _, _) in parts)
            page.Add(new Sheet("Place") { part });
        // Placed with all controls on it, before any state is set: the states are told to controls
        // that are already on show.
        page.Host.Place();
        game.Step(2);
        foreach (var (part, before, _) in parts)
            before(part);
        game.Run(Glide);
        // Takes the controls whose two states are the same, at 0, 4 and 8 for three states, as the
        // measure for all others. Look writes one line for each active element below the control,
        // even an empty one, so an element too many or too few shows up as well. Images give their
        // picture, tint, grey, width, place and filling.
        var looks = states.Select((_, state) => Look(parts[state * (states.Length + 1)].Part)).ToArray();
        // Two states that look alike would tell the player nothing, and the comparisons below
        // could not tell them apart.
        Assert.Equal(looks.Length, looks.Distinct().Count());
        // Toggles and lists to choose from are left out, since a press there is meant to change
        // what they show.
        foreach (var (part, _, _) in parts)
            if (part is Button button and not (Toggle or Dropdown))
            {
                button.OnPointerDown(default);
                button.OnPointerUp(default);
            }
        game.Run(Glide);
        // A press that has ended must leave no trace, whether the button was open, closed or
        // disabled.
        Assert.Equal(looks, states.Select((_, state) => Look(parts[state * (states.Length + 1)].Part)));
        // While the page is open, and then while it is closed: it may know by the time it opens.
        foreach (var isOpen in new[] { true, false })
        {
            // Brings the controls back to their first state, as the last round left them in their
            // second one.
            foreach (var (part, before, _) in parts)
                before(part);
            game.Run(Glide);
            // In the second round the page is hidden here, so the new state is set on a control
            // that cannot be seen. The step before it is shown again gives a hidden control the
            // chance to miss something.
            page.Host.SetActive(isOpen);
            foreach (var (part, _, now) in parts)
                now(part);
            game.Step();
            page.Host.SetActive(true);
            game.Run(Glide);
            // The remainder gives the state the control was told last. With three states, numbers
            // 2, 5 and 8 must all look like state 2, wherever they came from.
            for (var i = 0; i < parts.Length; i++)
                Assert.Equal(looks[i % states.Length], Look(parts[i].Part));
        }
    }

    /// <summary>
    /// Each row names a control, the index of a state in its list and the same control made with
    /// that value at once. For the steps, index 1 sets 3, just as SegmentBar(5, 3) does. Whoever
    /// reorders the states of a control has to change the index here.
    /// </summary>
    [Fact]
    public void It_looks_the_same_whether_it_is_made_with_a_value_or_told_later()
    {
        (string Name, int State, Element Made)[] rows =
        [
            ("stars", 2, new StarRow(2)), ("steps", 1, new SegmentBar(5, 3)), ("sign", 2, new Badge(3)),
            ("purse", 1, new CurrencyPill("gold", 20)), ("switch", 1, new Switch(true)), ("box to tick", 1, new CheckBox("Yes", true)),
            ("list to choose from", 1, new Selector(300, ["A", "B"], 1)), ("slider", 1, new SliderBar(300, 0.4f)), ("line to write in", 1, new TextBox(300, "Name", "Aurora")),
            ("tabs", 1, new TabBar(600, ["A", "B", "C"], selected: 1, icons: ["gold", "star", "gift"])),
        ];
        var told = rows.Select(static row => controls[row.Name].Make()).ToArray();
        var page = new Canvas("Page");
        foreach (var part in told.Concat(rows.Select(static row => row.Made)))
            page.Add(new Sheet("Place") { part });
        page.Host.Place();
        // Lets the controls appear with their first value before they are told another, so that a
        // late change is really tested.
        game.Step(2);
        // Only the controls from the table are told anything; the others keep what they were made
        // with.
        foreach (var (row, part) in rows.Zip(told))
            controls[row.Name].States[row.State](part);
        game.Run(Glide);
        // The name stands on both sides only so that a failure says which control it was.
        Assert.All(rows.Zip(told), static pair => Assert.Equal((pair.First.Name, Look(pair.Second)), (pair.First.Name, Look(pair.First.Made))));
    }

    /// <summary>
    /// Wraps actions for one kind of control into actions for any element, so that all kinds fit
    /// into one table. The cast holds because the tests hand a state only to controls from the same
    /// entry's Make.
    /// </summary>
    static (Func<Element>, Action<Element>[]) Of<T>(Func<T> make, params Action<T>[] states) where T : Element =>
        (make, [.. states.Select(static state => (Action<Element>)(part => state((T)part)))]);

    /// <summary>
    /// Ready, closed and not to be pressed. Each state sets all three properties, also those it
    /// does not care about, as the one before it may have changed them.
    /// </summary>
    static (Func<Element>, Action<Element>[]) Button<T>(Func<T> make) where T : PushButton => Of(make,
        static button => (button.Interactable, button.IsClosed, button.Text) = (true, false, "GO"), static button => (button.Interactable, button.IsClosed, button.Text) = (true, true, "GO"),
        static button => (button.Interactable, button.IsClosed, button.Text) = (false, false, "WAIT"));

    /// <summary>
    /// Opens the button and makes it pressable first, to undo a closed or disabled state from
    /// before. Callers that want such a state have to set it afterwards.
    /// </summary>
    static void Sell(PriceButton button, int price, int stones)
    {
        (button.IsClosed, button.Interactable) = (false, true);
        button.Set("gold", price, GoldInapp.Balance("gold") >= price);
        button.SetStones(stones, canPay: true);
    }

    static void Sign(Badge badge, int count, bool isArrow = false) => (badge.IsArrow, badge.Count) = (isArrow, count);

    /// <summary>All that is seen of it, and whether it can be pressed.</summary>
    static string Look(Element part) => string.Join("\n", part.Host.AllInChildren<Element>().Where(static each => each.Host.Active).Select(static each => each switch
    {
        Label label => $"{label.Text} {Tint(label.Tint)}",
        Image { Picture.Path: "ui/sheen" } => $"light {each.Host.Get<Image>().Tint.A:0.0}",
        Image image => $"{image.Picture} {Tint(image.Tint)} grey {image.Look?.Grey ?? 0:0.0} {image.Rect.Width:0} {image.Rect.AnchoredPosition.X:0} {image.Amount:0.0}",
        Button button => $"{button.Interactable}",
        _ => "",
    }));

    /// <summary>
    /// One decimal is enough to tell colours apart and forgives small remains of a fade: 0.48 and
    /// 0.52 both read 0.5.
    /// </summary>
    static string Tint(Color color) => $"{color.R:0.0} {color.G:0.0} {color.B:0.0} {color.A:0.0}";
}
