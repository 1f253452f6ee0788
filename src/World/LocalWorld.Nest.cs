namespace Torvane;

// Friends who ask whether they may help with a dragon's nest.
static partial class LocalWorld
{
    sealed class NestVisits : IOfRound
    {
        public int number;

        /// <summary>Who has had his answer today.</summary>
        public List<string> answered = [];

        int IOfRound.Round { get => number; set => number = value; }
    }

    /// <summary>A few each day, not always the same.</summary>
    public static Person[] AskingForNest()
    {
        const int Most = 3;
        var answered = VisitsOfToday.answered;
        return [.. FriendsOfPlayer().All.OrderBy(static person => person.Luck($"nest {TimeOfPlayer:yyyyMMdd}")).Take(Most)
            .Where(person => !answered.Contains(person.Id))];
    }

    /// <summary>He comes, or stays away, and asks no more today.</summary>
    public static void AnswerForNest(string id)
    {
        VisitsOfToday.answered.Add(id);
        Save();
    }

    static NestVisits VisitsOfToday => Keep<NestVisits>(RoundOf(days: 1).Number);
}
