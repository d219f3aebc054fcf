/*
 * How far an enemy's search for a target is; forget resets it to Search.
 */
namespace app;

public enum SearchState { Search, Find, Lost }
