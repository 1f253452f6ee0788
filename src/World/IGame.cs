namespace Torvane;

/// <summary>
/// The game, as the world sees it: its player, its words, and the tables
/// by which both go. All that it tells is a record, a number or a text, so
/// that an answer knows no more than a service on another machine would.
/// </summary>
interface IGame
{
    // The player

    Visitor Player { get; }

    /// <summary>People of that country look for their rivals where he does.</summary>
    bool IsNear(string country);

    /// <summary>Ships that he could rent, with their names in his store.</summary>
    IEnumerable<Mini_RentPack> ShipsForRent { get; }

    /// <summary>Skins that he could buy for his ships.</summary>
    IEnumerable<LiveOps> SkinsForSale { get; }

    /// <summary>What the chrono shop may have, and whether he has all of it.</summary>
    IEnumerable<(TypeRewardAll Kind, bool IsComplete)> ChronoThings { get; }

    /// <summary>Another match's waves, as players send them to each other.</summary>
    string DrawWaves();

    // Its words, and its network

    /// <summary>The trusted time, and what the machine says.</summary>
    DateTime Now { get; }
    DateTime MachineTime { get; }

    /// <summary>From the trusted time to the player's own.</summary>
    TimeSpan Ahead { get; }

    /// <summary>In the player's language; empty where there is no such text.</summary>
    string Text(string key, params object[] with);

    /// <summary>Opens what the game has sealed with a password.</summary>
    string Unseal(string text, string password);

    /// <summary>What the world remembers of the player, as JSON. It lies in the game's own store, so that both are always of the same moment.</summary>
    string Memory { get; set; }

    /// <summary>A link into the game by which one of the people invites the player.</summary>
    string InvitationOf(string id, string name);

    /// <summary>Opens what earlier games have kept of the world. Null where it cannot be read.</summary>
    string Decipher(string text);

    /// <summary>What it asks of others than the world.</summary>
    WebReply AnswerOther(WebRequest request);

    // Its tables

    int Levels { get; }
    int Ships { get; }
    int GoldenShips { get; }
    int Drones { get; }
    int Talents { get; }
    int Pilots { get; }
    int RaidLevels { get; }

    /// <summary>What the player may share of the tide's boosters, and take, in a day.</summary>
    int BoostersADay { get; }
    int ChronoRefreshesADay { get; }

    /// <summary>Each such wave of a match is a boss.</summary>
    int WavesToBoss { get; }

    int RaidPoints(int level);

    /// <summary>Where the player begins a season of the boss rush, if he has not come further.</summary>
    int FirstRaidLevel { get; }

    /// <summary>The level from which the clans' boss of a week comes, and the health of one that suits the player.</summary>
    (int Level, float Health) ClanBoss(int week);

    /// <summary>In hundredths; null for what is not sold.</summary>
    int? Price(string product);

    /// <summary>From 1, by combat power.</summary>
    int LeagueOf(int power);
    PvPBadge BadgeOf(int duelPoints);

    /// <summary>The costumes that people wear on a ship, by their numbers.</summary>
    int[] CostumesOf(int ship);

    /// <summary>Counts from 1.</summary>
    int AvatarOf(int ship, int skin);

    PackItem[] RacePrize(int place);
    PackItem[] ClanTourPrize(int place);

    /// <summary>Nothing where he has taken it himself.</summary>
    PackItem[] TidePrize(int tide, int place);

    /// <summary>For each member of a clan that has brought points.</summary>
    PackItem[] ClanPrize(int place);
    InboxItem InLetter(TypeRewardAll kind);

    /// <summary>The chance of each rarity, in percent.</summary>
    float[] GearRates(int chestLevel);

    int GoldenParts(int ship);
    TypeRewardAll GoldenPart(int ship, int part);

    /// <summary>What lies on a slot of the tide's board. The look on the rare one is given once.</summary>
    (TypeRewardAll Kind, int Amount) TideSlot(int slot, bool isSkinOwned);
    SummonOdds Summons { get; }
}

/// <summary>The player, as every service knows him.</summary>
/// <param name="HasWon">He is through the campaign.</param>
sealed record Visitor(string Id, string Name, int Avatar, int Level, bool HasWon, int PvPPoints);

/// <param name="Rates">In percent, by the number of a prize.</param>
/// <param name="FirstLegendary">From this prize on they are legendary, but for the last one, which is immortal.</param>
/// <param name="Pieces">How many pieces make each of the legendary ones.</param>
/// <param name="Legendary">After so many summons one is sure.</param>
sealed record SummonOdds(float[] Rates, int FirstLegendary, int[] Pieces, int Legendary, int Immortal);

/// <summary>Marks the method by which the world gets to know the game.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class IntroducesAttribute : MarkAttribute;
