/*
 * Offers three ways to win chests and keys, each a tile that leads to the page of its Entry.
 */
namespace Torvane;

/// <summary>Where the chests and the keys of golden ships are won, with the way there.</summary>
public class UIZarozedWays : SingletonPopup<UIZarozedWays>
{
    public static void Show() => Instance.Open();

    protected override Element Build() => new ChoiceFrame(Text("btn_ways_to_win"), Hide,
        Way("medal", QuestWay.Tab(Place.Rewards, "btn_battle_pass"), "txt_way_pass"),
        Way("skull", QuestWay.Card(Shelf.Solo, "btn_boss_rush"), "txt_way_boss_rush"),
        Way("swords", QuestWay.Tab(Place.Modes, "tab_rivals"), "txt_way_rivals"));

    ChoiceTile Way(string icon, Entry entry, string line) => new(icon, Text(entry.Name), Text(line), () =>
    {
        // Closes only when the way is open. A locked entry is still pressed, but this popup stays,
        // with the required level shown on the tile.
        if (!entry.IsLocked)
            Hide();
        entry.Press();
    }, why: entry.IsLocked ? Text("msg_require_level", entry.FromLevel) : null);
}
