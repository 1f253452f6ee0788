namespace Torvane;

// There is a number of videos for each day, however many buttons ask for them.
static partial class LocalWorld
{
    const int VideosADay = 25;

    sealed class Videos
    {
        public DateTime day;
        public int seen;
    }

    public static int VideosLeft => Keep<Videos>() is var videos && videos.day == Now.Date ? Math.Max(0, VideosADay - videos.seen) : VideosADay;

    /// <summary>One was seen to its end.</summary>
    public static void CountVideo()
    {
        var videos = Keep<Videos>();
        if (videos.day != Now.Date)
            (videos.day, videos.seen) = (Now.Date, 0);
        videos.seen++;
        Save();
    }
}
