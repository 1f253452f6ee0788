namespace Torvane;

// There is a number of videos for each day, however many buttons ask for them.
static partial class LocalWorld
{
    const int VideosADay = 25;

    sealed class Videos : IOfRound
    {
        public int number, seen;

        int IOfRound.Round { get => number; set => number = value; }
    }

    public static int VideosLeft => Math.Max(0, VideosADay - VideosOfToday.seen);

    static Videos VideosOfToday => Keep<Videos>(RoundOf(days: 1).Number);

    /// <summary>One was seen to its end.</summary>
    public static void CountVideo()
    {
        VideosOfToday.seen++;
        Save();
    }
}
