/*
 * A popup with a row of slots above a grid of the owned emotes. A press on an emote keeps it in
 * currentSelectEmote; a press on a slot then stores it there through ItemManager and drops the
 * choice. Both end in Mark, which draws the cells from the stored slots, so the storage and not
 * the cells decides what is where. The profile uses Cell to show the same slots.
 */
namespace Torvane;

/// <summary>The player's emotes. He picks one and puts it into a slot; from there he sends it in duels.</summary>
public sealed class UIEmoteCollection : SingletonPopup<UIEmoteCollection>
{
    public const int Slots = 6;
    /// <summary>
    /// None stands both for an empty slot and for no chosen emote.
    /// </summary>
    const int None = -1, Columns = 5;
    const float Width = 680, CellSize = 108, Gap = 14;

    public ItemCell[] listPositionSelect = new ItemCell[Slots];
    /// <summary>
    /// Keyed by the emote's id, and filled in Build with owned emotes only.
    /// </summary>
    public Dictionary<int, ItemCell> listElement = [];
    public Label textCollect;

    public int currentSelectEmote = None;

    public static void Show() => Instance.Open();

    /// <param name="emote">-1 is an empty slot.</param>
    public static ItemCell Cell(int emote, float size, Action clicked)
    {
        var cell = new ItemCell("plus", "", emote < 0 ? Tier.Common : Tier.Rare, size, clicked);
        Fill(cell, emote);
        return cell;
    }

    public void SelectEmote(int emote)
    {
        // A second press on the same emote drops the choice.
        currentSelectEmote = currentSelectEmote == emote ? None : emote;
        Mark();
    }

    /// <summary>An emote is in one slot at most: put into another, it moves.</summary>
    public void SelectEmotePosition(int slot)
    {
        // Copied first, since the choice has to be gone by the time Mark draws the cells.
        var emote = currentSelectEmote;
        currentSelectEmote = None;
        // None is not among the keys, so a slot pressed without a choice keeps its emote.
        if (listElement.ContainsKey(emote))
        {
            // The old slot is emptied before the new one is written; the other way round, the loop
            // would wipe the new entry. If emote 4 moves from slot 1 to slot 3, slot 1 becomes -1
            // and slot 3 becomes 4, and what slot 3 held is in no slot any more.
            for (var other = 0; other < Slots; other++)
                if (ItemManager.GetEmoteSelect(other) == emote)
                    ItemManager.SetEmoteSelect(other, None);
            ItemManager.SetEmoteSelect(slot, emote);
            UIFriendLeaderboard.Refresh();
        }
        Mark();
    }

    protected override Element Build()
    {
        var (slots, all) = (new Row(8), new Grid(new(CellSize), Gap, Columns) { Padding = new(0, 8, 0, 8) });
        for (var slot = 0; slot < Slots; slot++)
        {
            // The loop has one variable for its whole run. Without this copy every slot would call
            // with 6, the value after the last round.
            var place = slot;
            slots.Add(listPositionSelect[slot] = Cell(None, 96, () => SelectEmotePosition(place)));
        }
        foreach (var emote in ItemManager.emotionOwned)
            all.Add(listElement[emote] = Cell(emote, CellSize, () => SelectEmote(emote)));
        // The slots were made empty; this puts the stored emotes into them, and needs both sets of
        // cells.
        Mark();
        // DistinctBy compares only whether an emote reaches FirstVipEmote, so at most two are
        // left, one of each kind. If 3, 5 and FirstVipEmote are missing and the first two lie
        // below it, 3 and FirstVipEmote remain, and the hint tells each way once.
        TypeRewardAll[] missing =
        [
            .. Enumerable.Range(0, ItemManager.emotionSprites.Length).Except(ItemManager.emotionOwned)
            .DistinctBy(static emote => emote >= ItemManager.FirstVipEmote)
                .Select(ItemManager.ConvertEmoteIdToTypeRewardAll),
        ];
        return new PopupFrame(Text("btn_emotes"), Width, 960, OnCloseClick)
        {
            slots.Pin(0.5f, 1).At(0, -70),
            new Label(Text("txt_emotes_collected", ItemManager.emotionOwned.Count, ItemManager.emotionSprites.Length), 25, Ink.Gold).Pin(0.5f, 1).At(0, -184)
                .Out(out textCollect),
            new Label(missing.Length == 0 ? "" : Text(() => Text("btn_ways_to_win") + "\n" + Listed(missing.SelectMany(static kind => Source.Tell(kind).Split('\n')))),
                22, Ink.Ice, Width - 60, 62, wrap: true)
                .Pin(0.5f, 1).At(0, -222),
            listElement.Count > 0 ? new ScrollView(Width - 60, 630, layout: all).Pin(0.5f, 0).At(0, 34) : new EmptyState("chat", "").At(0, -60),
        };
    }

    void Mark()
    {
        for (var slot = 0; slot < Slots; slot++)
            Fill(listPositionSelect[slot], ItemManager.GetEmoteSelect(slot));
        // The chosen cell and the tier are independent: an emote in a slot is Legend whether or
        // not it is chosen.
        foreach (var (emote, cell) in listElement)
        {
            cell.Chosen = emote == currentSelectEmote;
            cell.Tier = Enumerable.Range(0, Slots).Any(slot => ItemManager.GetEmoteSelect(slot) == emote) ? Tier.Legend : Tier.Rare;
        }
    }

    static void Fill(ItemCell cell, int emote)
    {
        cell.Tier = emote < 0 ? Tier.Common : Tier.Rare;
        // From 0 on, the emote is an index into emotionSprites and has to be below its length.
        cell.icon.Picture = emote < 0 ? Atlas.Load("ui/icons/plus") : Atlas.Load("emoji/" + ItemManager.emotionSprites[emote]);
        cell.icon.Tint = emote < 0 ? Ink.Faint : Color.White;
    }
}
