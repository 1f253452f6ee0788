namespace Torvane;

/// <summary>The board on which the parts of the mode find one another.</summary>
public static class RaduvizoZEvent
{
    public static readonly List<Post> Posts = [];

    public static void PublishPost(Post post) => Posts.Add(post);

    public static void RemovePost(Post post) => Posts.Remove(post);

    /// <summary>The first one of exactly this class, or null.</summary>
    public static T ReadPost<T>(int id = 0) where T : Post => (T)Posts.Find(post => post.GetType() == typeof(T) && post.ID == id);
}
