namespace Torvane;

/// <summary>
/// The places that hold everything. Each is one screen with tabs at its foot, which the features bring along: see <see cref="TabAttribute"/>.
/// </summary>
public enum Place { Map, Hangar, Chests, Modes, Rewards, Shop, People, Challenge }

/// <summary>The pages of cards, which the features bring along: see <see cref="CardAttribute"/>.</summary>
public enum Shelf
{
    Solo, Rivals, Events, Offers,

    /// <summary>On top of the quests of the day: what gives rewards for longer.</summary>
    Rewards,

    /// <summary>
    /// Of these the home screen shows the first, as a world in its sky: the seven days of a newcomer (10), the big event (20), a small one (30).
    /// </summary>
    Sky,
}
