/*
 * Passes whenever the game's test project builds and its runner starts.
 */
namespace Tests;
public class First { [Fact] public void Runs() => Assert.True(true); }
