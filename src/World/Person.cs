namespace Torvane;

/// <summary>One of the invented players. Nothing of him is stored: what he has reached follows from the date.</summary>
/// <param name="Talent">0 for the weakest, 1 for the best.</param>
/// <param name="Avatar">Counts from 1.</param>
sealed record Person(string Id, string Number, string Name, string Country, float Talent, int Avatar, int Ship, int Skin, int Vip, string Clan)
{
    const int WeakestPower = 41_000, StrongestPower = 2_500_000, MostPvP = 6_000, MostEndless = 2_060;
    const float Sessions = 60; // into which a person's playing falls in one round
    const float HoursHere = 0.25f;
    const float Dressed = 0.4f;

    static readonly DateTime began = new(2025, 1, 6, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The best have won the campaign: among them only stars count, and nobody is the first as soon as he gets there.</summary>
    public int Level(DateTime now) => (int)Math.Min(LocalWorld.Game.Levels, Grown(now, 4, 1.15 * LocalWorld.Game.Levels));

    /// <summary>As a player's own it grows slowly at first and fast in the end.</summary>
    public int Power(DateTime now) =>
        (int)((WeakestPower + (StrongestPower - WeakestPower) * Math.Pow(Grown(now, 0, 1), 2)) * (1 + 0.15 * Luck("power")));

    /// <summary>He begins each season with four fifths, as everybody does, and wins them back by its end, in one with more luck than in another.</summary>
    public int PvPPoints(DateTime now)
    {
        var season = LocalWorld.DuelSeasonAt(now);
        var (first, last) = (0.8 * Form(season.Number - 1), Form(season.Number));
        return (int)(Grown(now, 0, MostPvP) * (0.5 + 0.5 * Luck("pvp")) * (first + (last - first) * Played("season", season.Progress(now))));

        double Form(int season) => (10 + 2 * Luck($"season {season}")) / 11;
    }

    /// <summary>What he has made of a round so far: it grows in his own time, and each round turns out differently.</summary>
    /// <param name="board">Names the board and its round, as "bossrush 12".</param>
    /// <param name="progress">How much of the round has passed.</param>
    /// <param name="most">What the best would reach by playing through.</param>
    public int Points(string board, double progress, int most) =>
        (int)(most * Played(board, progress) * (0.05 + 0.95 * Talent * Talent) * (0.6 + 0.4 * Luck(board)));

    double Played(string board, double progress) => Math.Min(1, Math.Floor(progress * Sessions + Luck(board + " start")) / Sessions);

    /// <summary>0 to below 1, always the same for the same matter.</summary>
    public float Luck(string matter)
    {
        var hash = 2166136261u;
        foreach (var sign in Id + matter)
            hash = (hash ^ sign) * 16777619;
        hash ^= hash >> 15;
        hash *= 0x2C1B3C6D;
        hash ^= hash >> 12;
        return (hash >> 8) / (float)(1 << 24);
    }

    /// <summary>He plays for an hour now and then.</summary>
    public bool IsHere(DateTime now) => Luck($"hour {Hour(now)}") < HoursHere;

    /// <summary>When he is here the next time, or now.</summary>
    public DateTime NextHere(DateTime now)
    {
        while (!IsHere(now))
            now = DateTime.UnixEpoch.AddHours(Hour(now) + 1);
        return now;
    }

    static long Hour(DateTime now) => (long)(now - DateTime.UnixEpoch).TotalHours;

    /// <summary>What he wears over his ship's skin; most wear none.</summary>
    int Costume => Luck("costume") < Dressed && LocalWorld.Game.CostumesOf(Ship) is { Length: > 0 } all ? all[(int)(Luck("which costume") * all.Length)] : 0;

    /// <summary>Who flies with him; nobody before the level at which pilots come.</summary>
    public int Pilot(int level)
    {
        const int FirstLevel = 21;
        return level < FirstLevel ? 0 : 1 + (int)(Luck("pilot") * LocalWorld.Game.Pilots);
    }

    /// <summary>How many waves apart he and a rival may be before he minds. Some stay with whoever flies beside them, others fly a race of their own.</summary>
    public float Freedom => 6 * Math.Max(0, Luck("freedom") - 0.3f);

    /// <summary>In percent.</summary>
    public float WinRate => 30 + 50 * Talent;

    public int ProfileLevel(DateTime now) => Math.Min(150, Level(now) * 3 / 4 + 1);

    public UserScore Record(DateTime now)
    {
        var (level, power) = (Level(now), Power(now));
        var stars = (int)(level * (1.6 + 1.3 * Talent));
        var endless = (int)(Grown(now, 10, MostEndless) * (0.8 + 0.2 * Luck("endless")));
        var score = UserScore.WeightOf(level, stars, endless);
        return new()
        {
            nId = Number, k = Id, n = Name, idCountry = Country,
            a = score, weight = score, b = endless, c = level, d = stars, e = power,
            f = (int)(40 * Talent), g = (int)(8.9 * Talent), h = Ship - 1, winRate = WinRate,
            pvpPoint = PvPPoints(now), vip = Vip, clanName = Clan, clanAvatar = People.EmblemOf(Clan),
            listSpaceShip = Owned(ship => ship <= 3 || ship == Ship || ship <= Talent * 10), listMiniShip = (int)Owned(drone => drone <= Talent * 10),
            listCard = (long)(Talent * 8) * 111_111_111_111,
            listEvolve = [.. Enumerable.Range(1, LocalWorld.Game.Ships).Select(ship => ship == Ship ? (int)(Talent * 6) : 0)],
            listDroneSkin = [.. new int[LocalWorld.Game.Drones]], listExpertItem = [.. new int[24]], listTalentLevel = [.. new int[LocalWorld.Game.Talents]],
            ns = [0, 0, 0, 0, 0], co = [.. Enumerable.Range(1, LocalWorld.Game.Ships).Select(ship => ship == Ship ? Costume : 0)],
            nd = [0, 0, 0, 0, 0], subs = [],
            fvShip = Ship, fvShipSkin = Skin, fvWings = (int)(Talent * 20), offlineAvatar = Avatar, userLv = ProfileLevel(now),
            br = 1 + (int)(Talent * 4), pu = Pilot(level), pl = 1 + (int)(Talent * 18),
        };
    }

    /// <summary>A digit for each of ten things: 1 for what he owns.</summary>
    static long Owned(Func<int, bool> isOwned) => Enumerable.Range(1, 10).Aggregate(0L, (code, number) => code * 10 + (isOwned(number) ? 1 : 0));

    /// <summary>The best are near the end, the others follow in years. The weakest soon stand still, so that beginners always meet some.</summary>
    double Grown(DateTime now, double least, double most)
    {
        const double YearsOfWeakest = 3;
        var years = Math.Max(0, (now - began).TotalDays) / 365;
        return least + (most - least) * Math.Min(1, Talent * Talent * (0.75 + 0.12 * years) + 0.02 * Math.Min(years, YearsOfWeakest));
    }
}
