using System.Text.Json;

namespace Torvane;

/// <summary>The 300 players who share the world with ours: all boards, rooms, mails and clans draw on them.</summary>
static class People
{
    const int Seed = 300, Faces = 19;

    /// <summary>In the order of their emblems.</summary>
    static readonly string[] clans =
    [
        "Night Herons", "Los Cometas", "Seven Suns", "Kuzey", "Red Lantern", "Polaris",
        "Die Funken", "Saudade", "Monsoon", "Second Breakfast", "Ghost Parade", "星の海",
    ];

    static readonly Lazy<IReadOnlyList<Person>> all = new(Invent);

    public static IReadOnlyList<string> Clans => clans;

    /// <summary>The number of a clan's emblem, from 0; -1 for none.</summary>
    public static int EmblemOf(string clan) => Array.IndexOf(clans, clan);

    /// <summary>In no order.</summary>
    public static IReadOnlyList<Person> All => all.Value;

    /// <summary>Or null.</summary>
    public static Person Find(string id) => All.FirstOrDefault(person => person.Id == id);

    /// <summary>The best rows of a board on which the player stands among the others.</summary>
    /// <param name="mine">His row, or null while he has none.</param>
    /// <param name="place">His place from 1, or 0.</param>
    public static List<T> Board<T>(IEnumerable<T> others, T mine, Func<T, long> score, int size, out int place) where T : class
    {
        var rows = others.Append(mine).Where(row => row != null).OrderByDescending(score).ToList();
        place = rows.IndexOf(mine) + 1;
        return [.. rows.Take(Math.Clamp(size, 0, rows.Count))];
    }

    static IReadOnlyList<Person> Invent()
    {
        var chance = new RandomStream(Seed);
        var names = JsonSerializer.Deserialize<Dictionary<string, string[]>>(Content.Text("world/people.json"));
        return
        [
            .. from country in names
               from name in country.Value
               let talent = chance.Value
               let person = new Person(Id(chance), chance.Range(10_000_000, 99_999_999).ToString(), name, country.Key, talent,
                   Avatar: chance.Range(1, Faces + 1), Ship: 1 + (int)(talent * 9.9f * chance.Value), Skin: (int)(talent * 4 * chance.Value),
                   Vip: chance.Value < 0.7f ? 0 : (int)(talent * 12), Clan: chance.Value < 0.3f ? "" : clans[chance.Range(0, clans.Length)])
               select person.Luck("face") < 0.5f ? person : person with { Avatar = LocalWorld.Game.AvatarOf(person.Ship, person.Skin) },
        ];
    }

    static string Id(RandomStream chance) => string.Concat(Enumerable.Range(0, 10).Select(_ => "abcdefghjkmnpqrstuvwxyz23456789"[chance.Range(0, 31)]));
}
