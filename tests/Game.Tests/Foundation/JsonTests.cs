/*
 * Exercises the JSON extension methods on small documents parsed from literals: lookup,
 * conversion, counting, unique lists, copying and shuffling. Most cases are rows of label,
 * expected value and actual value for Table.Check. The actual values are worked out from top to
 * bottom before the check runs, so a row that changes a node affects the rows after it.
 */
using System.Text.Json.Nodes;

namespace Torvane.Tests;

public class JsonTests
{
    static JsonNode Json(string text) => JsonNode.Parse(text);

    [Fact]
    public void NumbersAreFoundInTextsToo()
    {
        var members = Json("""{"a":1,"b":"2.5"}""");
        // The range row reads its elements as rising upper bounds: 3 is above 2.5 but within 4,
        // which gives index 1. IndexOf looks at the kind as well as the value, so 5L passes over
        // the text "5" and matches the number after it, while 5.0 does not match 5.
        Table.Check(
            ("number from a text", 2.5f, members["b"].ToFloat()),
            ("boolean from a text", true, Json("\"TRUE\"").ToBool()),
            ("key", "b", members.GetKeyByIndex(1)),
            ("no key", null, members.GetKeyByIndex(2)),
            ("place", 1, members.GetIndexByKey("b")),
            ("numbers", new[] { 1, 2 }, Json("""[1,"2"]""").ToArrayInt()),
            ("typed", new[] { 1L, 2L }, Json("""[1,"2"]""").ToArray<long>()),
            ("no array", null, Json("\"x\"").ToArrayInt()),
            ("part of a text", true, Json("\"abcdef\"").ContainsString("cd")),
            ("part of an element", false, Json("""["abc"]""").ContainsString("b")),
            ("a number's text", true, Json("[5]").ContainsString("5")),
            ("object with a value", 1, Json("""[{"id":"7"},{"id":8}]""").GetObjectIndexWithKeyValue("8", "id")),
            ("range", 1, 3f.GetIndexInRangeJson(Json("""["2.5","4"]"""))),
            ("whole numbers are equal", 1, Json("""["5",5]""").IndexOf(5L)),
            ("a whole and a broken one are not", -1, Json("[5.0]").IndexOf(5)));
        // The generic conversion throws on a node that is no array, where ToArrayInt above returns
        // null.
        Assert.Contains("not an array", Assert.Throws<ArgumentException>(() => Json("\"x\"").ToArray<int>()).Message);
    }

    [Fact]
    public void CountsGrowAndListsHoldEachNameOnce()
    {
        var counts = new JsonObject();
        var names = Json("""["x"]""");
        names.AddUniqueString("x");
        names.AddUniqueString("y");
        // The first five rows share one object and depend on their order: 3 is stored, 3 - 3
        // leaves a 0 that stays because the last argument is false, then adding 0 with true
        // removes the key.
        Table.Check(
            ("new", 3, counts.AddOrSetInt("k", 3, false)),
            ("down to nothing", 0, counts.AddOrSetInt("k", -3, false)),
            ("which stays", true, counts.ContainsKey("k")),
            ("or goes", 0f, counts.AddOrSetFloat("k", 0, true)),
            ("gone", false, counts.ContainsKey("k")),
            ("unique", """["x","y"]""", names.ToJsonString()),
            ("removed", """["y"]""", names.RemoveString("x").RemoveString("absent").ToJsonString()),
            ("plain copy", """{"n":5,"s":"t","b":true}""", Json("""{"n":5,"s":"t","b":true,"o":{}}""").CloneData(false).ToJsonString()),
            ("whole copy", """{"o":{}}""", Json("""{"o":{}}""").CloneData(true).ToJsonString()));
    }

    [Fact]
    public void AShuffledCopyLeavesTheOriginal()
    {
        using var game = new TestGame();
        var array = Json("[1,2,3,4,5,6,7,8,9]");
        var copy = array.Shuffle(false);
        Assert.Equal("[1,2,3,4,5,6,7,8,9]", array.ToJsonString());
        Assert.Equal(array.ToArrayInt(), copy.ToArrayInt().Order());
        Assert.Same(array, array.Shuffle(true));
        // Nine elements have 362,880 possible orders, so a shuffle hardly ever ends in the
        // starting one.
        Assert.NotEqual("[1,2,3,4,5,6,7,8,9]", array.ToJsonString());
    }
}
