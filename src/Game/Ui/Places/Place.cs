namespace Torvane;

/// <summary>The places that hold everything. Each is one screen with tabs at its foot, which the features bring along: see <see cref="TabAttribute"/>.</summary>
public enum Place { Map, Hangar, Chests, Modes, Rewards, Shop, People }

/// <summary>The pages of cards, which the features bring along: see <see cref="CardAttribute"/>.</summary>
public enum Shelf { Solo, Rivals, Events, Me, Offers }
