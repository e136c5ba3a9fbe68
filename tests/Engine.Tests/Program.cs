using Quorin.Tests;

// The tests start this program to end it in the middle of its work.
return args is ["write", var folder] ? SaveLoop.Run(folder) : 1;
